using System.Collections;

namespace TaskStateMachine;

/// <summary>Waits for whichever of several events comes first.</summary>
public sealed partial class Transition : IEnumerable
{
    private readonly List<ITransitionItem> _list = [];

    public void Add(ITransitionItem item) => _list.Add(item);

    public IEnumerator GetEnumerator() => _list.GetEnumerator();

    /// <summary>Starts every trigger, cancels all others when the first completes, and returns what that one leads to.</summary>
    public async Task<TransitionKey?> Transit(CancellationToken ct)
    {
        var race = ct.ToCancellationTokenSourceOneWay();
        var first = await Task.WhenAny(_list.ConvertAll(item => item.Await(race.Token)));
        race.Token.ThrowIfCancellationRequested();
        race.Cancel();
        return first.Result.Result;
    }
}
