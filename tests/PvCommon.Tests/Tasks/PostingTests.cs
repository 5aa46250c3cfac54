using SystemAsync;

namespace PvCommon.Tests.Tasks;

public sealed class PostingTests
{
    private readonly UpdatableSynchronizationContext _context = new();

    [Fact]
    public void WorkRunsAtOnceWhereItsCallerAlreadyIs()
    {
        var calls = new List<object?>();
        SynchronizationContext? none = null;
        none.PostIfNotCurrent(calls.Add, 1);
        Assert.Equal(2, none.PostIfNotCurrentAsync(() => 2).ResultNow());
        _context.Run(() => _context.PostIfNotCurrent(() => calls.Add(3)));
        Assert.Equal([1, 3], calls);

        _context.PostIfNotCurrent(calls.Add, 4);
        var sum = _context.PostIfNotCurrentAsync(state => state + 1, 5);
        Assert.Equal([1, 3], calls);
        _context.RunPosted();
        Assert.Equal([1, 3, 4], calls);
        Assert.Equal(6, sum.ResultNow());
    }

    [Fact]
    public void PostedWorkNeverRunsInline()
    {
        Task<int>? posted = null;
        _context.Run(() => posted = _context.PostAsync(() => Task.FromResult(1)));
        Assert.False(posted!.IsCompleted);
        _context.RunPosted();
        Assert.Equal(1, posted.ResultNow());
    }

    [Fact]
    public void EveryBadEndOfPostedWorkIsAFault()
    {
        static Task<int> Cancelled() => Task.FromCanceled<int>(new CancellationToken(true));
        static int ThrowCancelled() => throw new OperationCanceledException();
        Task[] posted =
        [
            _context.PostIfNotCurrentAsync(Cancelled),
            _context.PostIfNotCurrentAsync(static (int _) => (Task)Cancelled(), 0),
            _context.PostIfNotCurrentAsync(ThrowCancelled),
            _context.PostAsync<int>(() => null!),
        ];
        _context.RunPosted();

        Assert.All(posted, task => Assert.True(task.IsFaulted));
        Assert.All(posted[..3], task => Assert.IsAssignableFrom<OperationCanceledException>(task.Exception!.InnerException));
        _context.Run(() => Assert.True(_context.PostIfNotCurrentAsync(Cancelled).IsCanceled));
    }
}
