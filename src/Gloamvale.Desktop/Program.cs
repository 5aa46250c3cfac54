using PvCommon;
using Quarn;
using Quarn.Desktop;

Log.Received += Console.WriteLine;
DesktopProgram.Run("Gloamvale", loop => Boot.Start(loop));
