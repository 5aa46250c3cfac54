namespace InGame;

/// <summary>What was placed in one go.</summary>
public sealed record FloorPlaceInfo(Enemy[] PlacedEnemies, FieldItemContentModel[] PlacedFieldItems, FieldTrap[] PlacedFieldTraps);
