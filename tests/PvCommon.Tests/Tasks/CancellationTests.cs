using System.Reactive.Disposables;
using GeneratedCommon.Tasks;

namespace PvCommon.Tests.Tasks;

public sealed class CancellationTests
{
    private readonly CancellationTokenSource _caller = new();

    [Fact]
    public void ALinkCancelsOneWayOnly()
    {
        var own = _caller.Token.ToCancellationTokenSourceOneWay();
        own.Cancel();
        Assert.False(_caller.IsCancellationRequested);

        var merged = CancellationToken.None.Merge(_caller.Token);
        _caller.Cancel();
        Assert.True(merged.IsCancellationRequested);
        Assert.True(_caller.Token.ToCancellationTokenSourceOneWay().IsCancellationRequested);
    }

    [Fact]
    public void ALinkedSourceThatWasOnlyDisposedDoesNotFailItsCaller()
    {
        _caller.Token.ToCancellationTokenSourceOneWay().Dispose();
        _caller.Cancel();
    }

    [Fact]
    public void ACancelledSourceLeavesNothingOnALongLivedToken()
    {
        var source = MakeAndCancel();
        GC.Collect();
        Assert.False(source.IsAlive);
        GC.KeepAlive(_caller);

        WeakReference MakeAndCancel()
        {
            var own = _caller.Token.ToCancellationTokenSourceOneWay();
            own.Cancel();
            return new WeakReference(own);
        }
    }

    [Fact]
    public void ATokenCanBeAwaited()
    {
        var ends = _caller.Token.ToTask();
        var cancels = _caller.Token.ToTaskWithCanceled();
        var endsAsValue = _caller.Token.ToValueTask<int>().AsTask();
        Assert.False(ends.IsCompleted || cancels.IsCompleted || endsAsValue.IsCompleted);

        _caller.Cancel();
        Assert.True(ends.IsCompletedSuccessfully);
        Assert.True(cancels.IsCanceled);
        Assert.Equal(0, endsAsValue.ResultNow());
        Assert.True(_caller.Token.ToTask().IsCompletedSuccessfully);
        Assert.True(_caller.Token.ToTaskWithCanceled().IsCanceled);
        Assert.True(_caller.Token.ToValueTask().IsCompletedSuccessfully);
    }

    [Fact]
    public void ARegisteredSourceIsCancelledUnlessItsRegistrationIsDisposed()
    {
        var cancelled = new TaskCompletionSource<int>();
        var released = new TaskCompletionSource<int>();
        _caller.Token.Register(cancelled);
        _caller.Token.Register(released).Dispose();
        Assert.Same(Disposable.Empty, _caller.Token.Register<int>(null));

        _caller.Cancel();
        Assert.True(cancelled.Task.IsCanceled);
        Assert.False(released.Task.IsCompleted);
    }

    [Fact]
    public void ANewScopeCancelsTheOneBeforeAndOutlivesIt()
    {
        using var scopes = new SerialCanceler();
        Assert.True(scopes.IsDisposed);

        var first = scopes.Enter();
        var firstToken = first.Token;
        var second = scopes.Enter(_caller.Token, CancellationToken.None);
        Assert.True(firstToken.IsCancellationRequested);
        Assert.True(first.Token.IsCancellationRequested);

        first.Dispose();
        Assert.False(second.Token.IsCancellationRequested);
        _caller.Cancel();
        Assert.True(second.Token.IsCancellationRequested);

        scopes.Dispose();
        Assert.False(scopes.Enter().Token.IsCancellationRequested);
    }

    [Fact]
    public void ACancelerCancelsOnce()
    {
        var canceler = _caller.ToCanceler();
        Assert.False(canceler.Token.IsCancellationRequested);
        canceler.Dispose();
        canceler.Dispose();
        Assert.True(canceler.IsDisposed);
        Assert.True(canceler.Token.IsCancellationRequested);
        Assert.True(_caller.IsCancellationRequested);
    }
}
