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
    }

    [Fact]
    public void ASynchronizedTimekeeperLeavesOutSlowAnswers()
    {
        _loop.Step();
        var remote = new SimpleTimekeeper(Time.Provider.GetUtcNow() - TimeSpan.FromHours(1));
        var framesToAnswer = 2;
        var timekeeper = new SyncTimekeeper(async () =>
        {
            await TaskHelper.DelayFrame(framesToAnswer / 2);
            var answer = remote.Elapsed;
            await TaskHelper.DelayFrame(framesToAnswer / 2 - 1);
            return answer;
        });
        for (var i = 0; i < SyncTimekeeper.QueueLength; i++)
        {
            _loop.StepUntilDone(timekeeper.Synchronize());
        }

        Assert.Equal(remote.Elapsed.TotalSeconds, timekeeper.Elapsed.TotalSeconds, 0.02);
        var delay = timekeeper.AverageDelay;

        framesToAnswer = 60;
        _loop.StepUntilDone(timekeeper.Synchronize());
        Assert.Equal(delay, timekeeper.AverageDelay);
        Assert.Equal(remote.Elapsed.TotalSeconds, timekeeper.Elapsed.TotalSeconds, 0.02);
    }

    [Fact]
    public void WaitsLastAsLongAsTheClockLacks()
    {
        _loop.Step();
        var clock = new ShiftedDateTimeOffsetShape(new DateTimeOffsetShape(), new DateTimeOffset(2030, 1, 1, 0, 0, 0, TimeSpan.Zero));
        var wait = clock.WaitUntilAsync(new DateTimeOffset(2030, 1, 1, 0, 1, 0, TimeSpan.Zero), default);
        _loop.Step(60 * Time.StepsPerSecond - 1);
        Assert.False(wait.IsCompleted);
        _loop.Step();
        Assert.True(wait.IsCompletedSuccessfully);
        Assert.True(clock.WaitUntilAsync(clock.Now, default).IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData(-1, 0)]
    [InlineData(-10001, -1)]
    [InlineData(19999, 1)]
    public void MillisecondsAreCutOff(long ticks, long milliseconds) =>
        Assert.Equal(milliseconds, new ElapsedTime(ticks).GetDeltaMilliseconds(default));
}
