namespace Pelvane.Gloamvale;

public sealed partial class AdManager
{
    public enum AdType
    {
        DungeonSalvage = 0,
        Meat = 1,
        ExpeditionCompleteInstantly = 2,
        Medal = 3,
        ExpBoost = 4,
        Continue = 5,
    }
}
