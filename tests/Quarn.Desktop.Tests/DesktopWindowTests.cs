/*
 * Compares what a single run of a real window has recorded with what it should have recorded.
 * xUnit creates the WindowRun once, before the first test of the class, and hands the same one to
 * each test. The tests only read from it, so their order doesn't matter, but a run that throws
 * fails them all.
 */
using System.Numerics;

namespace Quarn.Desktop.Tests;

public sealed class DesktopWindowTests(WindowRun run) : IClassFixture<WindowRun>
{
    [Fact]
    public void EveryKindOfPictureShowsItsColours()
    {
        foreach (var (name, _, expected) in PictureWall.Pictures)
        {
            // The tolerance leaves room for rounding to whole colour steps: 0.02 is about 5 of 255
            // in one channel.
            Assert.True(Vector3.Distance(expected, run.Shown[name]) < 0.02f, $"{name}: {run.Shown[name]} instead of {expected}");
        }
    }

    [Fact]
    public void APictureThatComesInPiecesIsWhole() => Assert.Equal(run.Picture.Sent, run.Picture.Received);

    [Fact]
    public void AGamepadMayComeAndGoAndRestsWhileAnotherProgramHasTheFocus() =>
        Assert.Equal(["attached", "pressed", "tapped", "resting", "detached", "still running"], run.GamepadEvents);

    [Fact]
    public void AMouseButtonIsUpOnceAnotherProgramHasTheFocus() => Assert.Equal([PointerButtons.Primary, PointerButtons.None], run.MouseButtons);

    [Fact]
    public void EveryLayoutHasAllKeys() => Assert.Equal(WindowRun.KeyCases.Select(static known => (Key?)known.Key), run.Keys);

    [Fact]
    public void RolledKeysCountAtOnceAndOnce() =>
        Assert.Equal(WindowRun.RollCases.Select(static roll => (roll.Held, roll.AsksFullScreen)), run.Rolls);

    [Fact]
    public void TheInputMethodTakesLettersOnlyWhileThePlayerWrites()
    {
        Assert.Equal([false, true, false], run.InputMethod);
        Assert.Equal("文b", run.Written);
    }

    [Fact]
    public void AHiddenWindowMakesNoFrames() => Assert.Equal(0, run.FramesOutOfSight);

    /// <summary>
    /// The second pause has no resume after it: the scene is still hidden when it is destroyed.
    /// </summary>
    [Fact]
    public void TheSceneHearsThatItIsHiddenAndOnceThatTheProgramEndsEvenByAFailure() =>
        Assert.Equal(["pause", "resume", "pause", "destroy"], run.LifeEvents);
}
