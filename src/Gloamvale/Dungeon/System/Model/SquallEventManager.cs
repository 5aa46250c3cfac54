namespace InGame;

/// <summary>Drives those who stay too long on a floor: warnings first, then the fall to the next one.</summary>
public sealed class SquallEventManager(int floorCount, IEnumerable<ActionLimitInfo>? actionLimitInfos)
{
    private readonly ActionLimitInfo[] _actionLimitInfos = [.. actionLimitInfos ?? []];

    /// <summary>What happens in this turn of a floor; the last floor has no limit.</summary>
    public ActionLimitInfo? FindActionLimitInfo(int turnCount, int floorNumber) =>
        floorNumber == floorCount ? null : Array.Find(_actionLimitInfos, info => info.ActionCount == turnCount);
}
