using PvCommon.Tasks;

namespace PvCommon.Tests.Tasks;

public sealed class AsyncOperationTests
{
    [Fact]
    public void AnOperationServesOneUseAfterAnother()
    {
        var operation = new AsyncOperation<int>();
        for (var use = 0; use < 3; use++)
        {
            Assert.True(operation.TryOwnAndReset());
            Assert.False(operation.TryOwnAndReset());
            var task = operation.Task;
            var early = Assert.Throws<InvalidOperationException>(() => task.GetAwaiter().GetResult());
            Assert.Equal("the operation's result was accessed before the operation completed.", early.Message);

            var awaited = use == 0 ? Await(task) : null;
            operation.TrySetResult(use);
            Assert.Equal(use, (awaited ?? Await(task)).Result);

            var late = Assert.Throws<InvalidOperationException>(() => task.GetAwaiter().GetResult());
            Assert.Equal("the operation was used after it was supposed to be used.", late.Message);
        }

        Assert.True(operation.TryOwnAndReset());
        var cancelled = operation.VoidTask;
        operation.TrySetCanceled(new CancellationToken(true));
        Assert.True(cancelled.IsCanceled);

        static async Task<int> Await(ValueTask<int> task) => await task;
    }

    [Fact]
    public void APoolLendsUntilItIsEmpty()
    {
        var pool = new AsyncOperationPool<string>(2);
        var (first, operation) = pool.Rent();
        var (second, other) = pool.Rent();
        Assert.Equal((0, null), pool.Rent());

        pool.TrySetResult(second, "done");
        Assert.True(other!.IsCompleted);
        pool.Clean(TimeSpan.Zero);
        Assert.True(operation!.IsCompleted);

        pool.Release(first);
        Assert.Same(operation, pool.Rent().Operation);
    }

    [Fact]
    public void EndingsOfEveryKindCancelASourceOrPassAsSuccess()
    {
        var failed = Task.FromException(new IOException("disk"));
        Assert.True(failed.IgnoreException().IsCompletedSuccessfully);

        using var source = new CancellationTokenSource();
        failed.CancelOnCompleted(source);
        Assert.True(source.IsCancellationRequested);
    }
}
