using PvCommon.Timer;
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class IntervalUpdaterTests
{
    private static readonly TimeSpan ThreeFrames = TimeSpan.FromMilliseconds(50);

    private readonly FrameLoop _loop = Boot.Start();
    private int _updates;

    [Fact]
    public void UpdatesComeAtTheirPaceUntilDisposed()
    {
        var updating = IntervalUpdater.Start(() => { _updates++; }, ThreeFrames);
        var updatingLater = IntervalUpdater.Start(() => { _updates += 100; }, ThreeFrames, isUpdatingFirst: false);
        Assert.Equal(1, _updates);
        updatingLater.Dispose();
        _loop.Step(9);
        Assert.Equal(4, _updates);

        updating.Dispose();
        _loop.Step(9);
        Assert.Equal(4, _updates);
    }

    [Fact]
    public void AnUpdateSetsThePaceAndTheEnd()
    {
        IntervalUpdater.Start(
            () => ++_updates switch
            {
                1 => new IntervalUpdateOptions(ThreeFrames * 2),
                2 => null,
                _ => IntervalUpdateOptions.Finished,
            },
            ThreeFrames);
        _loop.Step(5);
        Assert.Equal(1, _updates);
        _loop.Step(30);
        Assert.Equal(3, _updates);
    }

    [Theory]
    [InlineData(ErrorHandlingMethod.Ignore, 4, 0)]
    [InlineData(ErrorHandlingMethod.Retry, 10, 0)]
    [InlineData(ErrorHandlingMethod.End, 1, 1)]
    public void AFailureIsHandledAsAskedAndNeverHoldsTheMainThread(ErrorHandlingMethod method, int updates, int reported)
    {
        using var reports = new UnhandledExceptions();
        using var updating = IntervalUpdater.Start(
            () =>
            {
                _updates++;
                throw new IOException("disk");
            },
            ThreeFrames,
            method);
        _loop.Step(9);
        Assert.Equal(updates, _updates);
        Assert.Equal(reported, reports.Count);
    }
}
