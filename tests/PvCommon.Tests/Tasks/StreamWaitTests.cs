using System.Reactive.Linq;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;

namespace PvCommon.Tests.Tasks;

public sealed class StreamWaitTests
{
    private readonly Subject<int> _stream = new();
    private readonly CancellationTokenSource _caller = new();

    [Fact]
    public void ATaskGivesTheLastValueOrTheFirst()
    {
        Assert.Equal(3, Observable.Range(1, 3).ToTask().ResultNow());
        Assert.Equal(0, Observable.Empty<int>().ToTask().ResultNow());
        Assert.Equal(1, Observable.Range(1, 3).ToFirstTask().ResultNow());

        var first = _stream.ToFirstTask();
        _stream.OnNext(7);
        Assert.Equal(7, first.ResultNow());
        Assert.False(_stream.HasObservers);
    }

    [Fact]
    public async Task AStreamWithoutAValueCancelsTheWaitForItsFirst()
    {
        var exception = await Assert.ThrowsAsync<TaskCanceledException>(() => Observable.Empty<int>().ToFirstTask());
        Assert.Equal("An observable created by FirstAsync is disposed before any item is populated in the sequence", exception.Message);
        await Assert.ThrowsAsync<InvalidOperationException>(
            () => Observable.Throw<int>(new InvalidOperationException()).ToFirstTask());
    }

    [Fact]
    public void ACancellationEndsAWaitAndItsSubscription()
    {
        var cancelled = _stream.ToFirstTask(_caller.Token);
        var quiet = _stream.ToFirstTask(_caller.Token, noThrowOnCanceled: true);
        var cancelledValue = _stream.ToFirstValueTask(_caller.Token).AsTask();
        var quietValue = _stream.ToFirstValueTask(_caller.Token, noThrowOnCanceled: true).AsTask();
        _caller.Cancel();

        Assert.True(cancelled.IsCanceled && cancelledValue.IsCanceled);
        Assert.Equal(0, quiet.ResultNow() + quietValue.ResultNow());
        Assert.False(_stream.HasObservers);
        Assert.True(_stream.ToTask(_caller.Token, noThrowOnCanceled: true).IsFaulted);
    }

    [Fact]
    public async Task AValueTaskGivesTheFirstAcceptedValue()
    {
        var wait = _stream.ToFirstValueTask(value => value > 1);
        _stream.OnNext(1);
        Assert.False(wait.IsCompleted);
        _stream.OnNext(2);
        _stream.OnNext(3);
        Assert.Equal(2, await wait);
        Assert.False(_stream.HasObservers);
    }

    [Fact]
    public async Task AReusedSourceKnowsNothingOfItsLastUse()
    {
        var failing = Observable.Throw<int>(new TimeoutException()).ToFirstValueTask();
        await Assert.ThrowsAsync<TimeoutException>(async () => await failing);
        Assert.Equal(5, await Observable.Return(5).ToFirstValueTask());

        var current = _stream.ToFirstValueTask();
        await Assert.ThrowsAsync<InvalidOperationException>(async () => await failing);
        _stream.OnNext(6);
        Assert.Equal(6, await current);
    }

    [Fact]
    public async Task ASingleWaitSelectsItsResult()
    {
        var selected = new DelegateFirstToTaskObservable<int, string>(_stream, value => value > 1, value => $"{10 / (value - 2)}");
        _stream.OnNext(1);
        _stream.OnNext(4);
        Assert.Equal("5", await selected.Task);

        var failed = new DelegateFirstToTaskObservable<int, string>(_stream, value => value > 1, value => $"{10 / (value - 2)}");
        _stream.OnNext(2);
        await Assert.ThrowsAsync<DivideByZeroException>(async () => await failed.Task);

        var completed = new FirstToTaskObservable<int>(Observable.Empty<int>());
        Assert.Equal(0, await completed.Task);
        var cancelled = new FirstToTaskObservable<int>(_stream, _caller.Token, throwOnCancel: true);
        _caller.Cancel();
        await Assert.ThrowsAsync<OperationCanceledException>(async () => await cancelled.Task);
        Assert.False(_stream.HasObservers);
    }

    [Fact]
    public void AStreamCancelsAToken()
    {
        using var first = _stream.ToCancellationToken();
        var second = _stream.ToCancellationToken();
        second.Dispose();
        Assert.True(second.CancellationToken.IsCancellationRequested);
        Assert.False(first.CancellationToken.IsCancellationRequested);
        _stream.OnNext(1);
        Assert.True(first.CancellationToken.IsCancellationRequested);
    }
}
