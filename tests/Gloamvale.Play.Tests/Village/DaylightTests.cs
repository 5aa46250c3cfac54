using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Village;

public sealed class DaylightTests : IDisposable
{
    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(false, "00001")]
    [InlineData(true, "00001_day")]
    public void ExpeditionsLeadIntoTheDayOnceTheStoryHasEnded(bool hasEnded, string picture)
    {
        using var host = new GameHost(_folder.Path);
        host.Settle();
        if (hasEnded)
        {
            host.Finish(Villager.Levee);
        }

        _ = host.Scene.CreateMainSceneDialogGroup().ShowAsync(new DialogModelFactory(host.Game).CreateExpeditionSelection());
        host.Loop.Step(Time.StepsPerSecond);

        var row = host.Loop.World.Find<ExpeditionSelectionContent>()!;
        Assert.Contains(row.Object.GetComponentsInChildren<Image>(), image => image.Sprite?.Name == picture);
    }
}
