namespace Pelvane.Gloamvale;

public static class PlayerExpMasterExtensions
{
    /// <summary>The total experience that a level takes; the last level counts as out of reach.</summary>
    public static int GetRequiredExp(this IReadOnlyCollection<PlayerExpMaster> masters, int level) =>
        level > 0 && level < masters.Count && masters.FirstOrDefault(master => master.Level == level) is { } row ? row.Exp : int.MaxValue;
}
