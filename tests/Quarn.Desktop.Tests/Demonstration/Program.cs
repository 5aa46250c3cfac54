/*
 * Runs the demonstration scene in a desktop window, logging to standard error.
 */
using Quarn;
using Quarn.Desktop;
using Quarn.Desktop.Tests.Demonstration;

Log.Received += entry => Console.Error.WriteLine(entry);
DesktopProgram.Run("Demonstration", null, static _ => DemonstrationScene.Build());
