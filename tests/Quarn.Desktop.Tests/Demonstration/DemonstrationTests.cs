/*
 * Plays the demonstration scene without a window and checks what a player would see. The
 * constructor, which xUnit runs anew before each test, builds the scene and steps the frame loop
 * once, so that a test starts with a finished frame. The tests then act through the player, which
 * shares that loop, and read the texts on show or the current selection.
 */
using System.Numerics;

namespace Quarn.Desktop.Tests.Demonstration;

public sealed class DemonstrationTests
{
    private readonly FrameLoop _loop = new();
    private readonly HeadlessPlayer _player;

    public DemonstrationTests()
    {
        _player = new HeadlessPlayer(_loop);
        DemonstrationScene.Build();
        _loop.Step();
    }

    [Fact]
    public void AButtonAnswersMouseKeysAndGamepad()
    {
        _player.Click("Light a lamp");
        Assert.Contains("Lamps lit: 1", _player.Texts);

        // No button is named here: the click left the lamp button selected, so Enter and then the
        // gamepad's button reach it.
        _player.Press(Key.Enter);
        Assert.Contains("Lamps lit: 2", _player.Texts);

        _player.Press(GamepadButtons.South);
        Assert.Contains("Lamps lit: 3", _player.Texts);
    }

    [Fact]
    public void ADialogKeepsAllInputFromThePageBelow()
    {
        _player.Click("Light a lamp");
        _player.Click("Leave");
        Assert.Contains("Stay", _player.Texts);

        // The lamp button lies under the open dialog, so this click must change nothing; the count
        // is checked after the keys.
        _player.Click("Lamps lit: 1");
        foreach (var key in (Key[])[Key.Down, Key.Down, Key.Left, Key.Up, Key.Up])
        {
            _player.Press(key);
            Assert.Contains(World.Current.Events.Selected!.Name, (string[])["Stay", "Go"]);
        }

        Assert.Contains("Lamps lit: 1", _player.Texts);
        _player.Click("Stay");
        Assert.DoesNotContain("Stay", _player.Texts);
        _player.Click("Lamps lit: 1");
        Assert.Contains("Lamps lit: 2", _player.Texts);
    }

    [Fact]
    public void AnUnchangedInterfaceAllocatesNothing()
    {
        var list = new DrawList();
        // The first hundred frames absorb what is allocated only once, such as compiled code and
        // growing buffers, so that the second hundred measure the steady state.
        PlayFrames();
        var before = GC.GetAllocatedBytesForCurrentThread();
        PlayFrames();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void PlayFrames()
        {
            for (var i = 0; i < 100; i++)
            {
                _loop.Step();
                _loop.Draw(list);
            }
        }
    }

    [Fact]
    public void TheListScrollsByWheelDragAndKeys()
    {
        Assert.DoesNotContain("Lantern 12", _player.Texts);
        _player.MovePointer(new Vector2(0, -200), wheel: -8);
        _loop.Step(60);
        Assert.Contains("Lantern 12", _player.Texts);

        _player.Drag(new Vector2(0, -300), new Vector2(0, 0));
        _loop.Step(120);
        Assert.DoesNotContain("Lantern 9", _player.Texts);

        // Without a selection, the way down starts at the lantern clicked next.
        World.Current.Events.Selected = null;
        _player.Click("Lantern 20");
        _player.Press(Key.Down, 120);
        _loop.Step(30);
        // The second word is the number: "Lantern 31" gives 31, which passes the check for more
        // than 30.
        var reached = World.Current.Events.Selected!.GetComponentInChildren<Text>()!.Content;
        Assert.True(int.Parse(reached.Split(' ')[1]) > 30, reached);
        Assert.Contains(reached, _player.Texts);
    }
}
