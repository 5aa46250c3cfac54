using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class DriverTests
{
    private readonly FrameLoop _loop = Boot.Start();

    [Fact]
    public void AnItemThatFailsInEveryFrameStopsNobodyAndIsReportedOnce()
    {
        using var reports = new UnhandledExceptions();
        TaskHelper.Run(new Item(() => throw new IOException("disk")));
        var updates = 0;
        TaskHelper.Run(new Item(() => updates++));

        _loop.Step(5);

        Assert.Equal(5, updates);
        Assert.IsType<IOException>(Assert.Single(reports));
    }

    [Fact]
    public void AFailingItemCanStillBeCancelled()
    {
        using var reports = new UnhandledExceptions();
        using var cancellation = new CancellationTokenSource();
        var run = TaskHelperBehaviour.Instance.Run(new Item(() => throw new IOException("disk")), cancellation.Token);
        _loop.Step();
        cancellation.Cancel();
        _loop.Step();
        Assert.True(run.IsCompletedSuccessfully);
    }

    [Fact]
    public void AFrameWithAThousandItemsAllocatesNothing()
    {
        for (var i = 0; i < 500; i++)
        {
            TaskHelper.Delay(TimeSpan.FromHours(1));
            TaskHelper.Run(new Item(() => { }));
        }

        _loop.Step(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        _loop.Step(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void AnItemAddedDuringAPassWaitsForTheNextAndAFinishedOneLeaves()
    {
        var calls = new List<string>();
        var items = new UpdatableCollection();
        Item? first = null;
        first = new Item(() =>
        {
            calls.Add("first");
            items.Add(new Item(() => calls.Add("added")));
            first!.Dispose();
        });
        items.Add(first);
        items.Add(new Item(() => calls.Add("second")));

        items.Update();
        items.Update();

        Assert.Equal(["first", "second", "second", "added"], calls);
        Assert.Equal(2, items.Count);
        Assert.Equal(2, items.Stop(() => false, TimeSpan.FromMilliseconds(5))?.Length);
    }

    [Fact]
    public void AFailureEndsThePassOfACollectionWithoutAHandler()
    {
        var items = new UpdatableCollection();
        items.Add(new Item(() => throw new IOException("disk")));
        Assert.Throws<IOException>(items.Update);
    }

    [Fact]
    public void OnlyTheFirstDriverOfAWorldDrives()
    {
        var driver = TaskHelperBehaviour.Instance;
        var second = new QuarnObject("second").AddComponent<TaskHelperBehaviour>();
        _loop.Step();
        Assert.False(second.Enabled);
        Assert.Equal(default, second.Now);
        Assert.Same(driver, TaskHelperBehaviour.Instance);

        driver.Object.Destroy();
        Assert.Same(driver, TaskHelperBehaviour.Instance);

        Boot.Start();
        Assert.NotSame(driver, TaskHelperBehaviour.Instance);
    }

    [Fact]
    public void ClosingTheWorldLetsWaitsEndNormally()
    {
        var wait = TaskHelper.Delay(TimeSpan.FromHours(1));
        _loop.Step();
        _loop.World.Close();
        Assert.True(wait.IsCompletedSuccessfully);
    }

    [Fact]
    public void TheProgramEndsWithoutWhatNeverFinishesAndSaysSo()
    {
        var (limit, texts) = (ExitDrain.Limit, new List<string>());
        Log.Received += Listen;
        ExitDrain.Limit = TimeSpan.FromMilliseconds(5);
        try
        {
            TaskHelper.WaitUntil(_ => false, null, default);
            TaskHelperBehaviour.Instance.Add(new Item(() => { }));
            _loop.Step();
            _loop.World.Close();
        }
        finally
        {
            ExitDrain.Limit = limit;
            Log.Received -= Listen;
        }

        Assert.Contains("1 updatables does not finish", texts);

        void Listen(LogEntry entry) => texts.Add(entry.Text);
    }

    private sealed class Item(Action update) : IUpdatable
    {
        public bool IsDisposed { get; private set; }

        public void Update() => update();

        public void Dispose() => IsDisposed = true;
    }
}
