namespace InGame;

public static class DeathCauseTypeExtensions
{
    /// <summary>Whether an enemy that died so may join the player.</summary>
    public static bool IsCapturable(this DeathCauseType deathCauseType, Enemy target) =>
        deathCauseType != DeathCauseType.System
        && (target.IsStatusAny(StatusType.EnemyCaptureSuccessRateUp, StatusType.EnemyCaptureSuccessPromise)
            || deathCauseType is DeathCauseType.Player or DeathCauseType.Poison);
}
