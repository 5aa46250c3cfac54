using Quarn;
using Quarn.Desktop;

Log.Received += Console.WriteLine;
DesktopProgram.Run("Gloamvale", _ => { });
