using GeneratedCommon.Tasks;
using SystemAsync;

namespace GeneratedCommon.Common;

/// <summary>Runs actions in order, a limited number at a time. The first failure ends the run and cancels the others.</summary>
public readonly struct TaskQueue(IEnumerable<AsyncAction> taskStarter, int concurrencylimit)
{
    public async Task Run(CancellationToken ct)
    {
        using var canceler = ct.ToCancellationTokenSourceOneWay().ToCanceler();
        using var actions = taskStarter.GetEnumerator();
        var running = new List<Task>(concurrencylimit);
        while (true)
        {
            while (running.Count < concurrencylimit && actions.MoveNext())
            {
                running.Add(actions.Current(canceler.Token));
            }

            if (running.Count == 0)
            {
                return;
            }

            var ended = await Task.WhenAny(running);
            canceler.Token.ThrowIfCancellationRequested();
            ended.ThrowIfException();
            running.Remove(ended);
        }
    }
}
