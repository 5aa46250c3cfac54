namespace InGame;

/// <summary>A room full of enemies and things.</summary>
/// <param name="EnemyHouseRoom">Where it is.</param>
/// <param name="PlacedEnemies">Who waits there.</param>
/// <param name="PlacedFieldItems">What it is worth.</param>
/// <param name="PlacedFieldTraps">What else waits there.</param>
/// <param name="OtherLocs">The cells left for the rest of the floor.</param>
public sealed record EnemyHouseInfo(
    Room EnemyHouseRoom, Enemy[] PlacedEnemies, FieldItemContentModel[] PlacedFieldItems, FieldTrap[] PlacedFieldTraps, Loc[] OtherLocs);
