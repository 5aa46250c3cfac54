/*
 * Checks the order in which a frame loop wakes, starts, updates and destroys components, and how
 * it turns elapsed time into steps. Witness components write their life cycle calls into the
 * shared _calls list, and TakeCalls hands over what has gathered since it was last emptied, so an
 * expected list covers one stretch of a test. xUnit builds a new instance for a test, which brings
 * a loop and a list of its own. Objects are made without naming a loop, so the loop has to exist
 * before them.
 */
using System.Collections;
using System.Diagnostics;

namespace Quarn.Tests.Loop;

public sealed class FrameLoopTests
{
    private readonly FrameLoop _loop = new();
    private readonly List<string> _calls = [];

    [Fact]
    public void AFrameStartsEverybodyBeforeItUpdatesAnybody()
    {
        var objects = new[] { "a", "b", "c" }.Select(name => new QuarnObject(name)).ToArray();
        foreach (var target in objects)
        {
            target.AddComponent(new Witness(_calls));
        }

        Assert.Equal(["a awake", "b awake", "c awake"], TakeCalls());

        _loop.Step();
        Assert.Equal(
            ["a start", "b start", "c start", "a update", "b update", "c update", "a late", "b late", "c late"],
            TakeCalls());

        // Destroy tells the component at once, without waiting for a step, and the next frame then
        // passes over b.
        objects[1].Destroy();
        Assert.Equal(["b destroy"], TakeCalls());
        Assert.False(objects[1].Exists());

        _loop.Step();
        Assert.Equal(["a update", "c update", "a late", "c late"], TakeCalls());
    }

    [Fact]
    public void AComponentThatFailsEveryFrameStopsNobodyAndIsReportedOnce()
    {
        var reports = new List<LogEntry>();
        Log.Received += reports.Add;
        try
        {
            new QuarnObject("broken").AddComponent(new Witness(_calls) { FailsOnUpdate = true });
            new QuarnObject("sound").AddComponent(new Witness(_calls));
            _loop.Step(5);
        }
        finally
        {
            // The event is static and would go on holding the list. The second reports.Add makes a
            // delegate equal to the first, so this does detach it.
            Log.Received -= reports.Add;
        }

        Assert.Equal(5, _calls.Count(call => call == "sound update"));
        Assert.Contains("broken", Assert.Single(reports).Text, StringComparison.Ordinal);
    }

    [Fact]
    public void AnObjectWakesAtItsFirstActivation()
    {
        // A child of an inactive parent is inactive too, so its waking and starting wait until the
        // parent is switched on.
        var parent = new QuarnObject("parent") { ActiveSelf = false };
        new QuarnObject("child", parent: parent).AddComponent(new Witness(_calls));
        _loop.Step();
        Assert.Empty(_calls);

        parent.ActiveSelf = true;
        _loop.Step();
        Assert.Equal(["child awake", "child start", "child update", "child late"], TakeCalls());
    }

    [Fact]
    public void WhatIsMadeDuringAFrameStartsBeforeThatFrameIsDrawn()
    {
        // The routine runs to its yield here and makes the row during the first step, too late for
        // that frame's update: the row wakes and starts there and updates from the second step on.
        _loop.World.Routines.Start(MakeLater());
        _loop.Step();
        Assert.Equal(["row awake", "row start"], TakeCalls());

        _loop.Step();
        Assert.Equal(["row update", "row late"], TakeCalls());

        IEnumerator MakeLater()
        {
            yield return null;
            new QuarnObject("row").AddComponent(new Witness(_calls));
        }
    }

    [Fact]
    public void CopiesOfATemplateWakeWhenTheyAreWhole()
    {
        var template = new Template("Pair", () =>
        {
            var root = new QuarnObject("root");
            root.AddComponent(new Witness(_calls));
            new QuarnObject("leaf", parent: root).AddComponent(new Witness(_calls));
            // Noted before the factory returns, so its place ahead of both awakes shows that
            // waking waits for the whole tree.
            _calls.Add("built");
            return root;
        });

        template.Instantiate();

        Assert.Equal(["built", "root awake", "leaf awake"], _calls);
    }

    [Fact]
    public void AnEmptyHourTakesSeconds()
    {
        var watch = Stopwatch.StartNew();
        _loop.Step(3600 * Time.StepsPerSecond);

        Assert.Equal(TimeSpan.FromHours(1), TimeSpan.FromSeconds(Time.RealTime));
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 5);
    }

    [Fact]
    public void WaveringFrameTimesStillMakeOneStepEach()
    {
        for (var i = 0; i < 600; i++)
        {
            // The times repeat as 15.2, 17.4 and 17.4 ms, 50 ms for three frames, which averages
            // exactly one sixtieth of a second. A frame shorter than a step must still yield one.
            Assert.Equal(1, _loop.Advance(TimeSpan.FromMilliseconds(i % 3 == 0 ? 15.2 : 17.4)));
        }
    }

    [Fact]
    public void FasterFramesStayWhatTheyAre()
    {
        _loop.Step(30);
        Time.Speed = 1.25f;
        // 60 frames at speed 1.25 make 75 steps. Real time is 0.5 + 1 seconds, while game time
        // counts all 30 + 75 steps.
        var steps = Enumerable.Range(0, 60).Sum(_ => _loop.Advance(TimeSpan.FromSeconds(1) / 60));

        Assert.Equal(75, steps);
        Assert.Equal(1.5, Time.RealTime, 0.0001);
        Assert.Equal(105.0 / Time.StepsPerSecond, Time.GameTime, 0.0001);
    }

    [Fact]
    public async Task DelaysFollowTheFramesAndNotTheWallClock()
    {
        // 0.1 seconds are 6 steps at 60 a second, so the delay is still open after 5.
        var delay = Task.Delay(TimeSpan.FromSeconds(0.1), Time.Provider);
        _loop.Step(5);

        Assert.False(delay.IsCompleted);
        _loop.Step();
        // The wall clock limit only keeps a delay that doesn't end from hanging the run.
        await delay.WaitAsync(TimeSpan.FromSeconds(5));
    }

    private string[] TakeCalls()
    {
        var calls = _calls.ToArray();
        _calls.Clear();
        return calls;
    }

    private sealed class Witness(List<string> calls) : QuarnBehaviour
    {
        public bool FailsOnUpdate { get; init; }

        protected override void Awake() => calls.Add(Name + " awake");

        protected override void Start() => calls.Add(Name + " start");

        protected override void Update()
        {
            if (FailsOnUpdate)
            {
                // The frame number varies the message, so the single report expected above can't
                // rest on equal texts.
                throw new InvalidOperationException($"out of order in frame {Time.FrameCount}");
            }

            calls.Add(Name + " update");
        }

        protected override void LateUpdate() => calls.Add(Name + " late");

        protected override void OnDestroy() => calls.Add(Name + " destroy");
    }
}
