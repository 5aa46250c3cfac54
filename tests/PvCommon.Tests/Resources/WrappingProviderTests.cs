using PvCommon.Loader;
using PvCommon.Resource;
using Quarn;

namespace PvCommon.Tests.Resources;

public sealed class WrappingProviderTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly Source _source = new();

    public WrappingProviderTests() => _loop.Step();

    [Fact]
    public void ABufferSharesALoadKeepsItsResultAndForgetsAFailure()
    {
        var buffer = new BufferedResourceProvider(_source, capacity: 2, removeCount: 1);
        var slow = new TaskCompletionSource<string>();
        _source.Answer = _ => slow.Task;
        Task<string>[] both = [buffer.LoadAsync<string>("a")!, buffer.LoadAsync<string>("a")!];
        slow.SetException(new IOException());
        Assert.All(both, load => Assert.Throws<IOException>(() => _loop.StepUntilDone(load)));

        _source.Answer = Task.FromResult;
        Assert.All("ababcba", path => Assert.Equal($"{path}", _loop.StepUntilDone(buffer.LoadAsync<string>($"{path}")!)));
        Assert.Equal("aabca", string.Concat(_source.Asked));
    }

    [Theory]
    [InlineData(3, 2, "abcd", "cd")]
    [InlineData(2, 0, "abac", "bc")]
    [InlineData(4, 10, "abcde", "e")]
    [InlineData(0, 1, "abc", "abc")]
    public void TheOldestLeaveTheMemoryInBatches(int capacity, int removeCount, string written, string kept)
    {
        var memory = new MemoryResourceProvider(capacity, removeCount);
        foreach (var path in written)
        {
            _ = memory.WriteAsync($"{path}", "asset");
        }

        Assert.Equal(kept, string.Concat(written.Distinct().Where(path => memory.LoadAsync<string>($"{path}") is not null)));
    }

    [Fact]
    public void AFinderKeepsOnlyWhatCameFromAPackage()
    {
        _source.Answer = static path => path == "own" ? Task.FromResult(path) : null;
        var opened = new List<string>();
        var finder = new ResourceFinder(_source, path =>
        {
            opened.Add(path);
            return Task.FromResult<IResourcePackage?>(path == "packed" ? _source : null);
        });

        Assert.Equal(["own", "own", "asset", "asset"], ((string[])["own", "own", "packed", "packed"]).Select(path => _loop.StepUntilDone(finder.LoadAsync<string>(path))));
        Assert.Equal(["own", "own", "packed"], _source.Asked);
        Assert.Equal(["asset"], _loop.StepUntilDone(finder.LoadAllAsync<string>("packed")));
        Assert.Equal("none", Assert.Throws<ResourceLoaderException>(() => _loop.StepUntilDone(finder.LoadAsync<string>("none"))).Url);
        Assert.Equal(["packed", "packed", "none"], opened);
    }

    [Theory]
    [InlineData(typeof(IOException), 3)]
    [InlineData(typeof(OperationCanceledException), 1)]
    [InlineData(null, 1)]
    public void OnlyARealFailureIsTriedAgain(Type? failure, int attempts)
    {
        _source.Answer = _ => failure is null ? null : throw (Exception)Activator.CreateInstance(failure)!;
        var load = new RetryableResourceProvider(_source, retryMax: 2).LoadAsync<string>("a");
        Assert.Equal(failure, load is null ? null : Record.Exception(() => _loop.StepUntilDone(load)).GetType());
        Assert.Equal(attempts, _source.Asked.Count);
    }

    [Theory]
    [InlineData(200, 500)]
    [InlineData(800, 800)]
    public void ADelayRunsBesideTheLoad(int loading, int expected)
    {
        _source.Answer = async path =>
        {
            await TaskHelper.Delay(loading);
            return path;
        };
        var start = Time.FrameCount;
        var provider = new PathConversionResourceProvider(new DelayResourceProvider(_source, 500), static path => "in/" + path);
        Assert.Equal("in/a", _loop.StepUntilDone(provider.LoadAsync<string>("a")!));
        Assert.InRange((Time.FrameCount - start) * 1000 / Time.StepsPerSecond, expected, expected + 100);
    }

    private sealed class Source : IResourceProvider, IResourcePackage
    {
        public Func<string, Task<string>?> Answer { get; set; } = Task.FromResult;

        public List<string> Asked { get; } = [];

        public Task<T>? LoadAsync<T>(string path)
        {
            Asked.Add(path);
            return (Task<T>?)(object?)Answer(path);
        }

        public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => null;

        public Task<object?> LoadAsync(string? name, Type type) => Task.FromResult<object?>("asset");

        public Task<IEnumerable<object>?> LoadAllAsync(Type type) => Task.FromResult<IEnumerable<object>?>([1, "asset"]);

        public void Dispose()
        {
        }
    }
}
