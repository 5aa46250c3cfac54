namespace InGame;

/// <summary>A new floor with all that stands and lies there.</summary>
public sealed record FloorBuildResult(
    Floor Floor, Loc PlayerLoc, Enemy[] Enemies, FieldItemContentModel[] FieldItems, FieldTrap[] FieldTraps, FieldTips[] FieldTips);
