namespace InGame;

/// <summary>Helps that wait for a state of the run, and those whose state has come.</summary>
public sealed class HelpQueue
{
    private readonly List<HelpRequest> _requests = [];
    private readonly List<HelpRequest> _ready = [];

    public bool ExistsPlayHelp => _ready.Count > 0;

    public void Put(int helpId, GameState nextGameState) => _requests.Add(new HelpRequest(helpId, nextGameState));

    /// <summary>Readies the helps that waited for this state; true when there are any.</summary>
    public bool Transfer(GameState targetGameState)
    {
        if (_requests.Count == 0)
        {
            return false;
        }

        _ready.AddRange(_requests.Where(request => request.NextGameState == targetGameState));
        _requests.RemoveAll(request => request.NextGameState == targetGameState);
        return ExistsPlayHelp;
    }

    public HelpRequest[] TakeHelps()
    {
        HelpRequest[] helps = [.. _ready];
        _ready.Clear();
        return helps;
    }

    public void Clear()
    {
        _requests.Clear();
        _ready.Clear();
    }
}
