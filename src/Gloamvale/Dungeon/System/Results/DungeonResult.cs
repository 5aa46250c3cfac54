namespace InGame;

/// <summary>What a finished run brings home: all items, and which of them stay equipped. Cursed ones are listed apart.</summary>
public readonly record struct DungeonResult(
    DungeonResultType ResultType,
    AdventureResult AdventureResult,
    int[] EquippedItemIds,
    Item[] BaggageItems,
    int[] CursedEquippedItemIds,
    GalleryAchievement[] GalleryAchievements)
{
    public int DungeonPlayTimeSeconds => AdventureResult.ElapsedSeconds;
}
