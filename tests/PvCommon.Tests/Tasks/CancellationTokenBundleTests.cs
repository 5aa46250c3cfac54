using GeneratedCommon.Tasks;

namespace PvCommon.Tests.Tasks;

public sealed class CancellationTokenBundleTests
{
    private readonly CancellationTokenSource _stop = new();
    private readonly CancellationTokenSource _pause = new();
    private readonly CancellationTokenBundle<string> _bundle;

    public CancellationTokenBundleTests() =>
        _bundle = new([("stop", _stop.Token), ("pause", _pause.Token), ("stop", new CancellationToken(true))]);

    [Fact]
    public void AKeyFindsItsFirstToken()
    {
        Assert.Equal(_stop.Token, _bundle["stop"]);
        Assert.Equal(CancellationToken.None, _bundle["other"]);
        Assert.Equal(_pause.Token, _bundle.Convert(static key => key.Length)[5]);
        Assert.Equal(CancellationToken.None, CancellationTokenBundle<string>.None["stop"]);
    }

    [Fact]
    public void EveryCancellationCallsWithItsKey()
    {
        var keys = new List<string>();
        var registrations = _bundle.Register(keys.Add);
        Assert.Equal("stop", _bundle.IsCancellationRequested);
        _pause.Cancel();
        Assert.Equal("pause", _bundle.IsCancellationRequested);
        registrations.Dispose();
        _stop.Cancel();
        Assert.Equal(["stop", "pause"], keys);
    }
}
