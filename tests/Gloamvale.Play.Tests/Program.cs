using GeneratedCommon.ApplicationModel;
using Gloamvale.Play.Tests;
using Gloamvale.Play.Tests.App;
using Gloamvale.Play.Tests.Kit;
using Gloamvale.Play.Tests.Navigation;
using Pelvane.Gloamvale;
using PvCommon;
using Quarn;
using Quarn.Desktop;
using TaskNavigation.GroupNavigation;

Log.Received += entry => Console.Error.WriteLine(entry);
using var folder = new DataFolder();
DesktopProgram.Run("Kit", null, loop =>
{
    Boot.Start(loop);
    Application.Current.UnhandledException.Subscribe(static exception => Log.Exception(exception));
    if (args is ["kit", .. var wishes])
    {
        var game = new KitGame(Enum.Parse<LanguageCode>(wishes.FirstOrDefault("En"), ignoreCase: true)) { FirstWindow = wishes.ElementAtOrDefault(1) };
        PagesScene.Build(PageGroupItem.Item("Kit", () => game, static game => new KitNavigator(game)));
    }
    else if (args is ["memory"])
    {
        new QuarnObject("Session").AddComponent(new LongSession(loop, folder.Path));
    }
    else
    {
        PagesScene.Build();
    }
});
