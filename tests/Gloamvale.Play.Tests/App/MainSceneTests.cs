using Gloamvale.Play.Tests.Windows;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Startup;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.App;

public sealed class MainSceneTests : IDisposable
{
    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void AQuestionGoesWithItsPage()
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard);
        var page = host.AwaitPage<StartupTitlePage>();
        var question = page.GetDialogGroup().ShowAsync("Still there?", CommonDialogMode.OkCancel);
        host.Await("Still there?");

        host.GoTo<StartupTitlePage>(PageGroupNames.StartupTitleKey);

        Assert.DoesNotContain("Still there?", host.Player.Texts);
        Assert.True(question.IsCanceled);
    }
}
