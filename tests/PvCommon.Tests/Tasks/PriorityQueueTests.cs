using GeneratedCommon;
using GeneratedCommon.Collections;

namespace PvCommon.Tests.Tasks;

public class PriorityQueueTests
{
    private readonly PriorityQueue<Job, int, ComparableComparer<int>> _queue = new(1);

    [Fact]
    public void TheFirstIsWhatAScanFinds()
    {
        var random = new Random(1);
        var jobs = Enumerable.Range(0, 20).Select(_ => new Job()).ToArray();
        Dictionary<Job, int> plain = [];
        for (var step = 0; step < 10_000; step++)
        {
            var (job, priority) = (jobs[random.Next(jobs.Length)], random.Next(8));
            switch (random.Next(5))
            {
                case 0:
                    Assert.Equal(plain.Remove(job), _queue.Remove(job));
                    break;
                case 1:
                    Assert.Equal(plain.Count > 0, _queue.TryDequeue(out var first) && plain.Remove(first) && first.State.Index == -1);
                    break;
                case var _ when plain.ContainsKey(job):
                    _queue.Update(plain[job] = priority, job);
                    break;
                default:
                    _queue.Enqueue(plain[job] = priority, job);
                    break;
            }

            Assert.Equal((plain.Count, plain.Values.Max(x => (int?)x)), (_queue.Count, _queue.First?.State.Priority));
        }
    }

    [Fact]
    public void AWaitEndsOnlyWhenSomethingElseComesFirst()
    {
        SynchronizationContext.SetSynchronizationContext(null);
        var any = _queue.TakeAsync();
        Assert.False(any.IsCompleted);
        _queue.Enqueue(5, new());
        Assert.True(any.IsCompletedSuccessfully);

        var better = _queue.TakeAsync(_queue.First);
        _queue.Enqueue(5, new());
        Assert.False(better.IsCompleted);
        _queue.Enqueue(6, new());
        Assert.True(better.IsCompletedSuccessfully);
    }

    private sealed class Job : IPriorityQueueItem<int>, IEquatable<Job>
    {
        private PriorityQueueItemState<int> _state;

        public ref PriorityQueueItemState<int> State => ref _state;

        public bool Equals(Job? other) => this == other;
    }
}
