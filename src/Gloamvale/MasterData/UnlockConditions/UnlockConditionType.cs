namespace Pelvane.Gloamvale;

public enum UnlockConditionType
{
    Dungeon = 1,
    Expedition = 2,
}
