using System.Numerics;
using PvCommon;
using Quarn;

namespace Gloamvale.Play.Tests.Navigation;

public sealed class PagesTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;

    public PagesTests()
    {
        _player = new HeadlessPlayer(_loop);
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

    [Fact]
    public void EnterAnswersTheDialogInFrontAndEscapeClosesOnlyThatOne()
    {
        _player.Click("Lantern 3");
        WaitFor("Buy");
        _player.Press(Key.Enter);
        WaitFor("Really spend 45 G?");

        _player.Press(Key.Escape);
        _loop.Step(30);
        Assert.DoesNotContain("Really spend 45 G?", _player.Texts);
        Assert.Contains("Buy", _player.Texts);

        _player.Press(Key.Enter);
        WaitFor("Really spend 45 G?");
        _player.Press(Key.Enter);
        WaitFor("Lantern 3 is yours for 45 G");
        Assert.DoesNotContain("Buy", _player.Texts);
    }

    [Fact]
    public void AGamepadAloneBuysALanternAndStepsBack()
    {
        _player.Press(GamepadButtons.Down);
        _player.Press(GamepadButtons.Down);
        _player.Press(GamepadButtons.South);
        WaitFor("Buy");

        // The way back belongs to the question in front alone, whether a button on the screen shows it or not.
        _player.Press(GamepadButtons.South);
        WaitFor("Really spend 30 G?");
        _player.Press(GamepadButtons.East);
        _loop.Step(40);
        Assert.Contains("Buy", _player.Texts);

        // The selection may go elsewhere; the button then presses what it shows.
        _player.Press(GamepadButtons.Left);
        _player.Press(GamepadButtons.South);
        WaitFor("Lantern 2 stays here");
    }

    [Fact]
    public void NothingReachesThePageBelowADialog()
    {
        // The second click of a double click lands on the new dialog, and a hasty Enter too.
        _player.Click("Lantern 3");
        _player.Click("Lantern 3");
        _player.Press(Key.Enter);
        WaitFor("Buy");
        foreach (var key in (Key[])[Key.Down, Key.Up, Key.Up, Key.Left, Key.Right])
        {
            _player.Press(key);
        }

        _player.MovePointer(new Vector2(0, -400), wheel: -5);
        _player.Click("Down to the cellar");
        _loop.Step(60);

        Assert.Contains("Lantern 1", _player.Texts);
        Assert.Single(_player.Texts, "Buy");
        _player.Press(Key.Escape);
        WaitFor("Lantern 3 stays here");
    }

    private void WaitFor(string text)
    {
        _loop.StepUntil(() => _player.Texts.Contains(text));
        _loop.Step(30);
    }
}
