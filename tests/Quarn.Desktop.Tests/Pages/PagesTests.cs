/*
 * Walks between the pages of a headless game. The field starts the game before the constructor
 * builds the scene and waits for the hall.
 */
using PvCommon;

namespace Quarn.Desktop.Tests.Pages;

public sealed class PagesTests
{
    private readonly HeadlessPlayer _player = new(Boot.Start());

    public PagesTests()
    {
        PagesScene.Build();
        WaitFor("Lantern Hall");
    }

    [Fact]
    public void GroupsSwitchAndGoBack()
    {
        _player.Click("Down to the cellar");
        WaitFor("The Cellar");
        Assert.DoesNotContain("Lantern Hall", _player.Texts);

        _player.Click("Back up, quickly");
        WaitFor("Lantern Hall");
        Assert.DoesNotContain("The Cellar", _player.Texts);
    }

    private void WaitFor(string text)
    {
        // The text may appear while the old page is still leaving; 30 more steps let it go before
        // a test asks for its absence.
        _player.StepUntil(() => _player.Texts.Contains(text));
        _player.Step(30);
    }
}
