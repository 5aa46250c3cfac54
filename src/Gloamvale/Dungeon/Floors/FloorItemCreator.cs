using PvCommon.Randoms;

namespace InGame.FloorBuilder;

/// <summary>Makes the items of a floor. Kinds that the tables don't have give none.</summary>
public sealed class FloorItemCreator(MasterGetter masterGetter, Dungeon dungeon)
{
    public DungeonItem? CreateDungeonItemOrNull(int masterId, RandomBase random) =>
        masterGetter.FindItemMaster(masterId) is { } master
            ? dungeon.CreateItem(master, random, dungeon.ItemIdentificationFlags)
            : null;

    public FieldItemContentModel? CreateOrNull(int masterId, Loc loc, RandomBase random) =>
        CreateDungeonItemOrNull(masterId, random) is { } item ? FieldItemFactory.Create(item, loc) : null;

    /// <summary>Makes an enemy that looks like an item.</summary>
    public FieldItemContentModel? CreateMimicOrNull(int itemMasterId, int mimicEnemyId, Loc loc, RandomBase random)
    {
        var fieldItem = CreateOrNull(itemMasterId, loc, random);
        fieldItem?.Item.SetMimic(mimicEnemyId);
        return fieldItem;
    }
}
