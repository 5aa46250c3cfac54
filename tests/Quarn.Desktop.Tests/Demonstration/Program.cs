using GeneratedCommon.ApplicationModel;
using Pelvane.Gloamvale;
using PvCommon;
using Quarn;
using Quarn.Desktop;
using Quarn.Desktop.Tests.Demonstration;
using Quarn.Desktop.Tests.Kit;
using Quarn.Desktop.Tests.Pages;
using TaskNavigation.GroupNavigation;

Log.Received += entry => Console.Error.WriteLine(entry);
DesktopProgram.Run("Demonstration", null, loop =>
{
    if (args is ["kit", .. var wishes])
    {
        Boot.Start(loop);
        Application.Current.UnhandledException.Subscribe(static exception => Log.Exception(exception));
        var game = new KitGame(Enum.Parse<LanguageCode>(wishes.FirstOrDefault("En"), ignoreCase: true)) { FirstWindow = wishes.ElementAtOrDefault(1) };
        PagesScene.Build(PageGroupItem.Item("Kit", () => game, static game => new KitNavigator(game)));
    }
    else if (args is ["pages"])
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
