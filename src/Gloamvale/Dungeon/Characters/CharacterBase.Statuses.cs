/*
 * Keeps the character's statuses in one Status and answers questions about them from it. The
 * constructor subscribes OnStatusAdded and OnStatusRemoved to that object, so whoever applies or
 * removes a status need not see to the pose, the facing or the acts left: these two methods do.
 */
namespace InGame;

public abstract partial class CharacterBase
{
    /// <summary>
    /// The switches in OnStatusAdded and OnStatusRemoved name these three again, so another kind of
    /// sleep has to be entered there too.
    /// </summary>
    private static readonly StatusType[] SleepFamily = [StatusType.LightSleep, StatusType.DeepSleep, StatusType.Sleep];

    /// <summary>
    /// Created by an initializer, so that it exists when the constructor subscribes to it.
    /// </summary>
    private readonly Status _status = new();

    public bool IsBlindness => IsStatus(StatusType.Blindness);

    public int ItemDropProbabilityBonus => _status.ItemDropProbabilityBonus;

    public int ExpBonus => _status.ExpBonus;

    public AwakeningStatusBonus AwakeningStatusBonus => _status.AwakeningStatusBonus;

    /// <summary>The percent of a direct blow that returns to who dealt it.</summary>
    public int? DirectDamageReflectionValue => _status.DirectAttackReflectionValue;

    /// <summary>
    /// Null without Adversity, which CalcPoisonDamage takes as a factor of 1.
    /// </summary>
    public float? AdversityDamageFactor => GetAdversityFactor(1);

    /// <summary>
    /// With a value of 150 and no other bonus, CalcExpMagnification makes 15 of 10 experience.
    /// </summary>
    public float? AdversityExpFactor => GetAdversityFactor(2);

    public bool IsStatus(StatusType st) => _status.Contains(st);

    public bool IsStatusAny(params ReadOnlySpan<StatusType> types)
    {
        foreach (var type in types)
        {
            if (IsStatus(type))
            {
                return true;
            }
        }

        return false;
    }

    public bool IsStatusSleepFamily() => IsStatusAny(SleepFamily);

    public void RemoveStatusSleepFamily() => Array.ForEach(SleepFamily, type => RemoveStatus(type));

    /// <summary>Puts the character into a status for good.</summary>
    public bool ApplyStatus(StatusType statusType) => ApplyStatus(statusType, new StatusParams(Status.MaximumEffectiveTurns));

    /// <summary>
    /// The overload without parameters ends up here too, so an override governs both.
    /// ForceApplyStatus goes straight to _status and passes the override by.
    /// </summary>
    public virtual bool ApplyStatus(StatusType statusType, StatusParams statusParams) => _status.Apply(statusType, statusParams);

    /// <summary>Asks nobody whether the character can be put into the status.</summary>
    public bool ForceApplyStatus(StatusType statusType, int turns) => _status.Apply(statusType, new StatusParams(turns));

    public bool RemoveStatus(StatusType statusType) => _status.Remove(statusType);

    public void RemoveStatusAll(params StatusType[] exclusions) => _status.RemoveAll(exclusions);

    public void ClearStatus() => _status.Clear();

    public void ClearPermanentStatusFlags() => _status.ClearPermanentFlags();

    public bool CanOverwriteStatus(StatusType statusType, StatusParams statusParams) => _status.CanOverwrite(statusType, statusParams);

    public StatusOne? TryGetStatusOne(StatusType statusType) => _status.TryGetStatusOne(statusType);

    public int? TryGetStatusElapsedTurns(StatusType statusType) => _status.TryGetStatusElapsedTurns(statusType);

    public int? TryGetStatusRemainingTurns(StatusType statusType) => _status.TryGetStatusRemainingTurns(statusType);

    public int[] ToStatusInterruptionData() => _status.ToInterruptionData();

    /// <summary>
    /// doubleSpeedStep is not used here; it is for overrides.
    /// </summary>
    public virtual void RestoreStatus(int[] interruptionData, int? doubleSpeedStep = null) => _status.Restore(interruptionData);

    protected virtual void OnStatusAdded(StatusType statusType)
    {
        View.OnStatusAdded(statusType);
        switch (statusType)
        {
            case StatusType.LightSleep or StatusType.DeepSleep or StatusType.Sleep:
                if (!View.IsPlayer)
                {
                    // Changes the facing and not just the pose, so an enemy that nothing turns
                    // meanwhile wakes up facing south. The player keeps its direction.
                    Dir = Dir.S;
                }

                PlaySleep();
                break;
            case StatusType.DoubleSpeed:
                // Fills up the acts at once, in the running turn: 0 or 1 left becomes 2.
                ActCount = MaxActCount;
                PlayWalkIfAwake();
                break;
            case StatusType.HalfSpeed:
                // Takes away whatever acts are left in this turn.
                ActCount = 0;
                break;
        }
    }

    protected virtual void OnStatusRemoved(StatusType statusType)
    {
        View.OnStatusRemoved(statusType);
        switch (statusType)
        {
            case StatusType.LightSleep or StatusType.DeepSleep or StatusType.Sleep:
                PlayWalk();
                break;
            case StatusType.DoubleSpeed:
                // Takes back the second act but grants none: 2 becomes 1, and 0 stays 0.
                ActCount = Math.Min(ActCount, 1);
                PlayWalkIfAwake();
                break;
        }
    }

    /// <summary>
    /// The values are percents: 150 gives 1.5, and 100 gives 1, which changes nothing.
    /// </summary>
    private float? GetAdversityFactor(int index) =>
        TryGetStatusOne(StatusType.Adversity) is { } adversity ? ToFactor(adversity.SafeGetValue(index, 100)) : null;

    private void PlayWalkIfAwake()
    {
        // A change of speed must not put a sleeper into the walking pose.
        if (!IsStatusSleepFamily())
        {
            PlayWalk();
        }
    }
}
