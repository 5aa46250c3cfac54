namespace Pelvane.Gloamvale;

public static class StatusTypeExtensions
{
    /// <summary>The ability that resists a single status.</summary>
    public static AbilityType? ToGuardAbilityType(this StatusType type) => type switch
    {
        StatusType.DeepSleep => AbilityType.NoEffectStatusDeepSleep,
        StatusType.Blindness => AbilityType.NoEffectStatusBlindness,
        StatusType.Confusion => AbilityType.NoEffectStatusConfusion,
        StatusType.DoubleSpeed => AbilityType.NoEffectStatusDoubleSpeed,
        StatusType.HalfSpeed => AbilityType.NoEffectStatusHalfSpeed,
        StatusType.Seal => AbilityType.NoEffectStatusSeal,
        StatusType.PersistentPoison => AbilityType.NoEffectPoison,
        StatusType.Shadowbind => AbilityType.NoEffectStatusShadowbind,
        StatusType.TimeBomb => AbilityType.NoEffectStatusTimeBomb,
        StatusType.EnemyCaptureSuccessRateUp => AbilityType.NoEffectEnemyCaptureSuccessRateUp,
        _ => null,
    };
}
