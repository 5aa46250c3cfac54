namespace InGame;

/// <summary>The kinds of items that the player has come to know in a run.</summary>
public sealed class ItemIdentificationManager
{
    private readonly ReactiveList<int> _identifiedMasterIds = [];

    public ItemIdentificationManager(IEnumerable<int>? identifiedMasterIds = null)
    {
        foreach (var masterId in identifiedMasterIds ?? [])
        {
            _identifiedMasterIds.Add(masterId);
        }
    }

    /// <summary>In the order in which they became known.</summary>
    public IReadOnlyList<int> Items => _identifiedMasterIds;

    public IObservable<int> ObserveIdentify() => _identifiedMasterIds.ObserveAdd;

    public void Identify(int masterId)
    {
        if (!IsIdentified(masterId))
        {
            _identifiedMasterIds.Add(masterId);
        }
    }

    public bool IsIdentified(int masterId) => _identifiedMasterIds.Contains(masterId);

    public int[] GetIdentifiedMasterIds() => [.. _identifiedMasterIds];
}
