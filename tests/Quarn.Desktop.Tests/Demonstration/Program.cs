using GeneratedCommon.ApplicationModel;
using PvCommon;
using Quarn;
using Quarn.Desktop;
using Quarn.Desktop.Tests.Demonstration;
using Quarn.Desktop.Tests.Pages;

Log.Received += entry => Console.Error.WriteLine(entry);
DesktopProgram.Run("Demonstration", null, loop =>
{
    if (args is ["pages"])
    {
        Boot.Start(loop);
        Application.Current.UnhandledException.Subscribe(static exception => Log.Exception(exception));
        PagesScene.Build();
    }
    else
    {
        DemonstrationScene.Build();
    }
});
