namespace Pelvane.Gloamvale.Development;

/// <summary>What the workbench changes about a thing in the bag.</summary>
public enum DebugItemType
{
    BonusAbility = 0,
    ToUnidentified = 1,
    ToCursed = 2,
}
