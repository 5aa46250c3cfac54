/*
 * Fills a floor in one pass: Place draws ids from the weighted tables, adds the floor's own, and
 * deals each id a cell. Enemies go first, because the ids of mimics are really items and travel
 * through mimicIds to PlaceItems. Traps go last, because they keep off the cells that items took.
 * The draws share the dungeon's random generator, so moving, adding or dropping one changes what
 * the later ones give.
 */
using PvCommon.Randoms;

namespace InGame.FloorBuilder;

/// <summary>Puts enemies, items and traps on the cells of a floor.</summary>
/// <remarks>Replays rebuild floors from the order of these draws.</remarks>
internal sealed class FloorPlacer(
    Dungeon dungeon,
    FloorSetting setting,
    PopupEnemyManager popupEnemyManager,
    MasterGetter masterGetter,
    MapModel map,
    Loc playerLoc,
    bool isMortigolemCalled)
{
    private readonly FloorItemCreator _itemCreator = new(masterGetter, dungeon);
    private readonly FloorTrapCreator _trapCreator = new(masterGetter);
    private readonly RandomBase _random = dungeon.Random;

    /// <summary>Places in one go; whatever finds no cell is left out.</summary>
    /// <param name="counts">How many are drawn from the floor's tables. What the floor has of its own comes on top.</param>
    /// <param name="isEnemyHouse">Whether enemies may stand at doors and crowd around the player.</param>
    /// <param name="enemyLocs">The cells for enemies, in order.</param>
    /// <param name="objectLocs">The cells for items and traps, which get shuffled.</param>
    public FloorPlaceInfo Place(PlaceCounts counts, bool isEnemyHouse, Loc[] enemyLocs, Loc[] objectLocs)
    {
        // Ids from the tables stand before the floor's own, so the own enemies choose their cells
        // last.
        int[] enemyIds = [.. PickUpEnemyIds(counts.Enemies), .. setting.DrawPrearrangedEnemyIds(_random)];
        Loc[] freeLocs = [.. enemyLocs.Where(loc => loc != playerLoc)];
        // Candidates say where an enemy may be put, freeLocs what its body may cover. A large
        // enemy can thus reach onto a door even when quiet cells are asked for, but not onto the
        // player, whose cell is in neither.
        var enemies = PlaceEnemies([.. isEnemyHouse ? freeLocs : GetQuietLocs(freeLocs)], [.. freeLocs], enemyIds, out var mimicIds);

        // Shuffles the caller's array in place. Items take cells from its front, and traps then
        // follow the same order.
        objectLocs.Shuffle(_random);
        var itemIds = PickUpItemMasterIds(counts.Items);
        var ownItemIds = setting.PrearrangedItemMasterIds(dungeon.IsExcludeDungeonEscapeItemInFloorPlacement);
        var items = PlaceItems(objectLocs.Where(loc => loc != map.StairsLoc), itemIds, ownItemIds, mimicIds);
        return new FloorPlaceInfo(enemies, items, PlaceTraps(objectLocs, items, PickUpTrapMasterIds(counts.Traps)));
    }

    /// <summary>
    /// The Mortigolem replaces one drawn id, so the count stays the same. With no ids there is
    /// neither a replacement nor a further draw.
    /// </summary>
    private int[] PickUpEnemyIds(int n)
    {
        var ids = popupEnemyManager.PickUpPopupEnemyIds(n, _random);
        if (isMortigolemCalled && ids.Length > 0)
        {
            ids[_random.Next(ids.Length)] = Enemy.MortigolemId;
        }

        return ids;
    }

    private int[] PickUpItemMasterIds(int n)
    {
        var masters = masterGetter.CollectFloorItemMasters(dungeon.FloorId, dungeon.IsExcludeDungeonEscapeItemInFloorPlacement);

        // Where all scrolls are known from the start, nobody would read these.
        if (dungeon.ItemIdentificationFlags.IsIdentified(ItemCategoryType.Magic))
        {
            // Type and skill must both match for a master to be dropped; one without an ItemMaster
            // stays in.
            masters = Array.FindAll(masters, master => master.ItemMaster is not
                { Type: ItemCategoryType.Magic, SkillId: SkillType.Seal or SkillType.ForgetMinimapAndIncreaseSatiety });
        }

        return Sample(n, masters, master => master.Probability, master => master.ItemId);
    }

    private int[] PickUpTrapMasterIds(int n) =>
        Sample(n, masterGetter.CollectFloorTrapMasters(dungeon.FloorId), master => master.Probability, master => master.TrapId);

    /// <summary>
    /// Weights and masters share their indexes, so a sampled 2 gives the id of masters[2]. Without
    /// masters it returns before anything is drawn.
    /// </summary>
    private int[] Sample<T>(int n, T[] masters, Converter<T, int> getProbability, Func<T, int> getId) => masters.Length == 0
        ? []
        : Array.ConvertAll(Utils.SampleWithProbability(n, Array.ConvertAll(masters, getProbability), _random), index => getId(masters[index]));

    /// <summary>No doors, and on the first floor hardly anybody in the player's room.</summary>
    private IEnumerable<Loc> GetQuietLocs(Loc[] locs)
    {
        // Set by the first cell of the player's room that passes; later cells of that room are
        // skipped, so the order of locs decides which one stays.
        var isPlayerRoomTaken = false;
        foreach (var loc in locs)
        {
            if (map.IsInnerEntrance(loc))
            {
                continue;
            }

            if (dungeon.FloorNumber == 1 && map.IsSameRoom(loc, playerLoc))
            {
                if (isPlayerRoomTaken)
                {
                    continue;
                }

                isPlayerRoomTaken = true;
            }

            yield return loc;
        }
    }

    /// <summary>Each enemy takes the first candidate that is left; a large one the first where all its cells are free.</summary>
    private Enemy[] PlaceEnemies(List<Loc> candidates, HashSet<Loc> freeLocs, int[] enemyIds, out List<int> mimicIds)
    {
        var enemies = new List<Enemy>();
        mimicIds = [];
        foreach (var id in enemyIds)
        {
            var master = masterGetter.FindEnemyMaster(id);
            var index = candidates.FindIndex(loc => master is { IsQuad: true } ? freeLocs.IsSupersetOf(loc.Quad()) : freeLocs.Contains(loc));
            if (index < 0)
            {
                // Only this id is dropped; a smaller enemy later in the list may still fit.
                continue;
            }

            var loc = candidates[index];
            // The candidate is used up before the kind is looked at, so an unknown id or a mimic
            // costs one too, though its cell stays in freeLocs.
            candidates.RemoveAt(index);
            switch (master)
            {
                case null:
                    break;
                case { SkillId: SkillType.Mimic }:
                    mimicIds.Add(id);
                    break;
                default:
                    var enemy = EnemyFactory.Create(master, loc, masterGetter.DungeonSettingMaster);
                    // Other candidates under a large body stay in the list, but from now on they
                    // fail the test against freeLocs.
                    freeLocs.ExceptWith(enemy.Locs);
                    enemies.Add(enemy);
                    break;
            }
        }

        return [.. enemies];
    }

    /// <summary>
    /// Cells go to table items, then own items, then mimics, so a shortage hits mimics first. With
    /// 3, 2 and 1 of them, i 3 and 4 give own 0 and 1, and i 5 gives own 2 and thus mimicIds[0]. An
    /// id that makes no item still uses up its cell.
    /// </summary>
    private FieldItemContentModel[] PlaceItems(IEnumerable<Loc> locs, int[] itemIds, int[] ownItemIds, List<int> mimicIds)
    {
        var items = new List<FieldItemContentModel?>();
        foreach (var (i, loc) in locs.Take(itemIds.Length + ownItemIds.Length + mimicIds.Count).Index())
        {
            if (i < itemIds.Length)
            {
                var item = _itemCreator.CreateOrNull(itemIds[i], loc, _random);
                // Only items from the tables run this risk; the floor's own and the mimics skip
                // it.
                CurseFieldItemWithProbability(item);
                items.Add(item);
            }
            else if (i - itemIds.Length is var own && own < ownItemIds.Length)
            {
                items.Add(_itemCreator.CreateOrNull(ownItemIds[own], loc, _random));
            }
            else
            {
                var disguise = masterGetter.RandomChooseItemMasterForMimic(_random);
                items.Add(_itemCreator.CreateMimicOrNull(disguise.Id, mimicIds[own - ownItemIds.Length], loc, _random));
            }
        }

        return items.CollectNotNull();
    }

    private void CurseFieldItemWithProbability(FieldItemContentModel? fieldItem)
    {
        // The chance is tested last, so a missing item or one with NoEffectCurse takes no draw.
        if (fieldItem is { Item: var item }
            && !item.HasAbility(AbilityType.NoEffectCurse)
            && Utils.IsFirePermyriad(dungeon.CurseProbability(item.Type), _random))
        {
            fieldItem.Curse();
        }
    }

    private FieldTrap[] PlaceTraps(Loc[] locs, FieldItemContentModel[] items, int[] trapIds)
    {
        // Cells are filtered before Zip pairs them with ids, so a barred cell costs no trap. Zip
        // ends with the shorter side, which drops the ids left over.
        var itemLocs = items.Select(item => item.Loc).ToHashSet();
        return locs.Where(loc => !itemLocs.Contains(loc) && !map.IsInnerEntrance(loc) && loc != map.StairsLoc)
            .Zip(trapIds, (loc, id) => _trapCreator.CreateOrNull(id, loc))
            .CollectNotNull();
    }
}
