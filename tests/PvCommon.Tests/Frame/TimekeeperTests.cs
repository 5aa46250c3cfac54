using PvCommon.Times;
using PvCommon.Updatables;
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class TimekeeperTests
{
    private readonly FrameLoop _loop = Boot.Start();

    [Fact]
    public void AFramedTimekeeperMovesOnlyWhenUpdatedAtItsOwnSpeed()
    {
        var source = new FixedTimekeeper(new ElapsedTime(TimeSpan.FromMilliseconds(16)));
        var framed = new RecordableFramedTimekeeper<FixedTimekeeper>(source) { SpeedRatio = 2 };
        framed.Update();
        source.Update();
        Assert.Equal(32, framed.Elapsed.TotalMilliseconds);

        framed.SpeedRatio = 0.5;
        framed.Update();
        Assert.Equal(48, framed.Elapsed.TotalMilliseconds);

        var repeated = new SpecifiedTimekeeper([.. framed.FrameTimes, default]);
        repeated.Update();
        repeated.Update();
        Assert.Equal(framed.Elapsed, repeated.Elapsed);
        Assert.Throws<InvalidOperationException>(repeated.Update);

        framed.Dispose();
        source.Update();
        Assert.Equal(3, source.FrameCount);
        Assert.Throws<ArgumentNullException>(static () => new FramedTimekeeper<FixedTimekeeper>(null!));
    }

    [Fact]
    public void ASynchronizedTimekeeperLeavesOutSlowAnswersAndNeedsNoFrames()
    {
        var remote = new SimpleTimekeeper(DateTimeOffset.UtcNow - TimeSpan.FromHours(1));
        var delay = TimeSpan.Zero;
        var timekeeper = new SyncTimekeeper(() =>
        {
            var answer = remote.Elapsed;
            Thread.Sleep(delay);
            return Task.FromResult<ElapsedTime?>(answer);
        });
        for (var i = 0; i < SyncTimekeeper.QueueLength; i++)
        {
            _loop.StepUntilDone(timekeeper.Synchronize());
        }

        var (usualDelay, start) = (timekeeper.AverageDelay, remote.Elapsed);
        delay = usualDelay + 2 * SyncTimekeeper.ErrorThreadhold;
        _loop.StepUntilDone(timekeeper.Synchronize());
        Assert.Equal(usualDelay, timekeeper.AverageDelay);
        Assert.True(timekeeper.Elapsed - start >= SyncTimekeeper.ErrorThreadhold);

        // Each answer says the remote time to within half of its delay, however busy the machine is.
        Assert.InRange((remote.StartTime - timekeeper.StartTime).Duration(), TimeSpan.Zero, usualDelay / 2 + TimeSpan.FromTicks(1));
    }

    [Fact]
    public void WaitsLastAsLongAsTheClockLacksAndNeedNoFrames()
    {
        var start = new DateTimeOffset(2030, 1, 1, 0, 0, 0, TimeSpan.Zero);
        var clock = new ShiftedDateTimeOffsetShape(new DateTimeOffsetShape(), start);
        Assert.True(clock.WaitUntilAsync(start.AddMilliseconds(100), default).Wait(TimeSpan.FromSeconds(30)));
        Assert.True(clock.Now > start.AddMilliseconds(80));
        Assert.True(clock.WaitUntilAsync(clock.Now, default).IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(-10001, -1)]
    [InlineData(19999, 1)]
    public void MillisecondsAreCutOff(long ticks, long milliseconds) =>
        Assert.Equal(milliseconds, new ElapsedTime(ticks).GetDeltaMilliseconds(default));
}
