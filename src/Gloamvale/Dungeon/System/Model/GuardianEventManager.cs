namespace InGame;

/// <summary>Lets guardians appear on a floor after some turns.</summary>
public sealed class GuardianEventManager(IEnumerable<GuardianEvent>? guardianEvents)
{
    private readonly GuardianEvent[] _guardianEvents = [.. (guardianEvents ?? []).OrderBy(e => e.OccurrenceTurn)];
    private GuardianEvent? _lastOccurredEvent;

    /// <summary>The guardian that now appears in place of the floor's own enemies.</summary>
    public int? GuardianEnemyMasterId => _lastOccurredEvent?.GuardianEnemyMasterId;

    /// <summary>The event of exactly this turn of a floor.</summary>
    public GuardianEvent? Update(int turn)
    {
        _lastOccurredEvent = null;
        foreach (var guardianEvent in _guardianEvents.TakeWhile(e => e.OccurrenceTurn <= turn))
        {
            _lastOccurredEvent = guardianEvent;
            if (guardianEvent.OccurrenceTurn == turn)
            {
                return guardianEvent;
            }
        }

        return null;
    }
}
