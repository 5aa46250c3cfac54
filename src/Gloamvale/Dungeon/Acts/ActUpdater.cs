namespace InGame;

/// <summary>Plays the acts of a turn in their order, and asks the monsters for theirs.</summary>
public sealed class ActUpdater
{
    /// <summary>Set when monsters walk: who is visible has to be found out anew.</summary>
    public bool IsUpdatePlayerVisibility { get; set; }

    public bool ShouldSaveInterruptionData { get; set; }

    public bool IsEmpty() => throw new NotImplementedException();

    public void Add(Act act, ActPriority actPriority) => throw new NotImplementedException();

    public void AddRange(IEnumerable<Act> acts) => throw new NotImplementedException();

    public ActUpdateResultType Update(
        Player player,
        List<Enemy> enemies,
        IReadOnlyList<FieldItemContentModel> fieldItems,
        Floor floor,
        Strategy strategy,
        SquallEventManager squallEventManager,
        GuardianEventManager guardianEventManager,
        MainSystem sys) => throw new NotImplementedException();

    /// <summary>Steps one act that still runs; false when none does.</summary>
    public bool WaitForRunningAct(MainSystem sys) => throw new NotImplementedException();

    /// <summary>Whether a monster acts, so that the player stops stepping in place.</summary>
    public bool IsStopPlayerStepping() => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();

    public void ClearActs() => throw new NotImplementedException();
}
