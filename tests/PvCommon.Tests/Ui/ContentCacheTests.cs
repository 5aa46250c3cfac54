using PvCommon.UI.Cache;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class ContentCacheTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly QuarnObject _page = new("page") { Layer = 7 };
    private readonly Queue<TaskCompletionSource<Template>> _loads = new();
    private readonly ContentCacheMap<string, Cell> _cells;
    private int _copies;

    public ContentCacheTests()
    {
        _cells = new(Load, new QuarnObject("cache").Transform, ContentCacheReleaseMode.ClearDataContextRecursive);
        _loop.Step();
    }

    [Fact]
    public void RequestsShareOneTemplateAndTheLastCopyBackGoesOutFirst()
    {
        var (first, second) = (Request(), Request());
        var template = Assert.Single(_loads);
        template.SetResult(Template.For("Cell", MakeCell));
        var (a, b) = (_loop.StepUntilDone(first)!, _loop.StepUntilDone(second)!);
        Assert.Equal((2, 7, _page), (_copies, b.Object.Layer, b.Object.Parent));

        var use = a.CancelOnRelease;
        var inside = new QuarnObject("inside", parent: a.Object).AddComponent<BindingTarget>();
        inside.DataContext = "data";
        _cells.ReleaseContent("cell", a);
        _cells.ReleaseContent("cell", b);
        Assert.True(use.IsCancellationRequested);
        Assert.Equal((null, false, _cells.CacheLayer), (inside.DataContext, a.Object.ActiveSelf, a.Transform.Parent));

        Assert.Same(b, _loop.StepUntilDone(Request()));
        Assert.Same(a, _loop.StepUntilDone(Request()));
        Assert.False(a.CancelOnRelease.IsCancellationRequested);
        Assert.Equal(2, _copies);
    }

    [Fact]
    public void WhoeverStillWaitsLoadsAgainWhenTheFirstOneGivesUp()
    {
        using var impatience = new CancellationTokenSource();
        var first = Request(impatience.Token);
        var (second, third) = (Request(), Request());
        impatience.Cancel();
        _loads.Dequeue().SetCanceled(impatience.Token);
        Assert.ThrowsAny<OperationCanceledException>(() => _loop.StepUntilDone(first));
        _loop.Step();
        Assert.Single(_loads).SetResult(Template.For("Cell", MakeCell));
        Assert.NotNull(_loop.StepUntilDone(second));
        Assert.NotNull(_loop.StepUntilDone(third));
    }

    [Fact]
    public void AFailedLoadIsForgotten()
    {
        var (first, second) = (Request(), Request());
        _loads.Dequeue().SetException(new IOException("disk"));
        Assert.Throws<IOException>(() => _loop.StepUntilDone(first));
        Assert.Throws<IOException>(() => _loop.StepUntilDone(second));
        var third = Request();
        _loads.Dequeue().SetResult(Template.For("Cell", MakeCell));
        Assert.NotNull(_loop.StepUntilDone(third));
    }

    [Fact]
    public void ADisposedCacheDestroysWhatItKeepsAndWhatComesBack()
    {
        var preload = _cells.PreloadContentsAsync([("cell", 3)], CancellationToken.None);
        _loads.Dequeue().SetResult(Template.For("Cell", MakeCell));
        _loop.StepUntilDone(preload);
        var cell = _loop.StepUntilDone(Request())!;
        Assert.Equal((3, 2), (_copies, _cells.CacheLayer.Children.Count));

        _loop.StepUntilDone(_cells.DisposeAsync().AsTask());
        Assert.Empty(_cells.CacheLayer.Children);
        _cells.ReleaseContent("cell", cell);
        Assert.False(cell.Exists());
        Assert.Throws<TaskCanceledException>(() => _loop.StepUntilDone(Request()));
    }

    [Fact]
    public void MisuseSaysWhatIsWrong()
    {
        var cell = MakeCell();
        Assert.Equal(
            "Not construct ContentCache : cell",
            Assert.Throws<InvalidOperationException>(() => _cells.ReleaseContent("cell", cell)).Message);
        cell.Initialize();
        Assert.Throws<InvalidOperationException>(cell.Initialize);

        var missing = new AsyncContentCache<Cell>(1, _ => Task.FromResult<Template?>(null), _cells.CacheLayer, default);
        Assert.Throws<FileNotFoundException>(() => _loop.StepUntilDone(missing.GetContentAsync(_page, CancellationToken.None)));
    }

    private Task<Cell?> Request(CancellationToken ct = default) => _cells.GetContentAsync("cell", _page, ct);

    private Task<Template> Load(string key, CancellationToken ct)
    {
        _loads.Enqueue(new TaskCompletionSource<Template>());
        return _loads.Last().Task;
    }

    private Cell MakeCell()
    {
        _copies++;
        return new QuarnObject("cell").AddComponent<Cell>();
    }

    private sealed class Cell : CacheableQuarnBehaviour;
}
