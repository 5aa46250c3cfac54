using InGame;

namespace Pelvane.Gloamvale;

public static class StatusTypeExtensions
{
    /// <summary>The ability that resists a single status.</summary>
    public static AbilityType? ToGuardAbilityType(this StatusType type) => StatusInfo.Find(type)?.Guard;
}
