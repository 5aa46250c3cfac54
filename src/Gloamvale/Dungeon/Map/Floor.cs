/*
 * Answers what the terrain of one floor allows, and passes simple questions and changes on to the
 * MapModel that it wraps. It holds no other state, so a change to the map shows in the next
 * answer. Characters, items and traps are not known here: the placing methods get them from the
 * caller, while the stepping methods look at terrain alone. A caller that moves a character must
 * therefore check for others in the way itself, for instance with ExistsEnemy.
 */
namespace InGame;

/// <summary>The rules of a floor's terrain: who may step, strike, see or stand where.</summary>
public sealed class Floor(MapModel map)
{
    public MapModel Map { get; } = map;

    public int Rows => Map.Rows;

    public int Cols => Map.Cols;

    public Room[] Rooms => Map.Rooms;

    public Loc StairsLoc => Map.StairsLoc;

    public int MapChipId => Map.MapChipId;

    public bool IsSpotlight => Map.IsSpotlight;

    /// <summary>
    /// Any state but IsHidden counts, so the stairs are still visible while just the crystal is
    /// hidden.
    /// </summary>
    public bool IsStairsVisible => Map.StairsVisible != MapModel.StairsVisibleState.IsHidden;

    public bool IsEnteredEnemyHouse => Rooms.Any(room => room is { IsEnemyHouse: true, IsEntered: true });

    public bool InFloor(Loc loc) => !Map.OutOfMap(loc);

    public bool IsWallCell(Loc loc) => Map.IsWallCell(loc);

    public bool IsRoomCell(Loc loc) => Map.IsRoomCell(loc);

    public bool IsPassageCell(Loc loc) => Map.IsPassageCell(loc);

    public bool IsWaterCell(Loc loc) => Map.IsWaterCell(loc);

    public bool IsNotWallCell(Loc loc) => Map.IsNotWallCell(loc);

    public bool IsRoomCellOrPassageCell(Loc loc) => Map.IsRoomCellOrPassageCell(loc);

    public char GetCell(Loc loc) => Map.GetCell(loc);

    public bool InRoom(Loc loc) => Map.InRoom(loc);

    public bool InRoomExcludeWallCell(Loc loc) => Map.InRoomExcludeWallCell(loc);

    public Room? FindRoom(Loc loc) => Map.FindRoom(loc);

    public Room? FindRoomIncludingOuterEntrance(Loc loc) => Map.FindRoomIncludingOuterEntrance(loc);

    public bool IsSameRoom(Loc a, Loc b) => Map.IsSameRoom(a, b);

    public bool IsSameRoomIncludeingOuterEntrance(Loc a, Loc b) => Map.IsSameRoomIncludingOuterEntrance(a, b);

    public int GetNumberOfPassages(Loc loc) => Map.GetNumberOfPassages(loc);

    /// <summary>
    /// Finds the neighbouring cell and leaves the decision to the overload below. For a diagonal
    /// step from (5, 5) to (4, 6), that one also looks at (5, 6) and (4, 5): a wall on either
    /// forbids the step, water doesn't.
    /// </summary>
    public bool CanAdvance(Loc fm, Dir dir, bool canMoveWater) => CanAdvance(fm, fm.Forward(dir), canMoveWater);

    /// <summary>Whether a one-cell character may step to a neighbouring cell; walls block diagonal steps past them.</summary>
    public bool CanAdvance(Loc fm, Loc to, bool canMoveWater) =>
        fm.IsNeighbor(to)
        && IsPassable(to, canMoveWater)
        && !(fm.IsDiagonal(to) && (Map.IsWallCell(fm.Row, to.Col) || Map.IsWallCell(to.Row, fm.Col)));

    /// <summary>Whether a 2 × 2 character may step; it never leaves its room.</summary>
    public bool CanAdvanceQuad(Loc fm, Dir front, bool canMoveWater)
    {
        // The room is that of the cell given, and all four cells after the step must lie in it.
        // Outside a room there is no step at all.
        var room = FindRoom(fm);
        return room is not null
            && Array.TrueForAll(
                fm.Forward(front).Quad(),
                loc => room.IsInside(loc) && (IsRoomCell(loc) || (canMoveWater && IsWaterCell(loc))));
    }

    /// <summary>Whether a character may hit the cell before it, which may be water.</summary>
    public bool CanDirectAttack(Loc fm, Dir front) => CanAdvance(fm, front, canMoveWater: true);

    /// <summary>Rooms are seen whole with their doors; in passages one sees a square, but not behind oneself.</summary>
    public bool InSight(Loc srcLoc, Dir srcDir, Loc dstLoc, int visibilityRangeOnPassage)
    {
        // Neighbours and cells of the same room are seen whichever way the viewer faces.
        if (srcLoc.IsNeighbor(dstLoc) || IsSameRoom(srcLoc, dstLoc))
        {
            return true;
        }

        if (IsPassageCell(srcLoc))
        {
            // The sign of the dot product tells front from back. Facing east, (1, 0), a cell two
            // columns west gives -2 and is hidden; one straight north gives 0 and is still seen.
            var (x, y) = srcDir.ToVector2();
            var way = dstLoc - srcLoc;
            return srcLoc.ChebyshevDistance(dstLoc) <= visibilityRangeOnPassage && x * way.Col + y * way.Row >= 0;
        }

        // Relies on every room cell belonging to a room, or FindRoom would give null here. A
        // viewer on water gets no further than the first test.
        return IsRoomCell(srcLoc) && FindRoom(srcLoc)!.IsOuterEntrance(dstLoc);
    }

    /// <summary>
    /// For a large enemy the nearest of its four cells counts. With the player at (5, 5) and the
    /// enemy at (5, 1), its cell (5, 2) makes the distance 3, not 4.
    /// </summary>
    public bool IsSameRoomInRange(Loc playerLoc, Loc enemyLoc, bool isQuad, int range) =>
        IsSameRoom(playerLoc, enemyLoc)
        && (isQuad ? enemyLoc.Quad() : [enemyLoc]).Min(playerLoc.ChebyshevDistance) <= range;

    /// <summary>
    /// Covers is asked instead of comparing Loc, because an enemy may fill more than one cell.
    /// </summary>
    public static bool ExistsEnemy(Loc loc, IEnumerable<ILocatable> enemies)
    {
        foreach (var enemy in enemies)
        {
            if (enemy.Covers(loc))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Water is refused too, since the cell must be room or passage. Characters standing there
    /// don't matter.
    /// </summary>
    public bool CanPlaceItem(Loc loc, IEnumerable<ILocatable> fieldItems, IEnumerable<ILocatable> fieldTraps) =>
        IsRoomCellOrPassageCell(loc)
        && loc != StairsLoc
        && !fieldItems.Any(item => item.Loc == loc)
        && !fieldTraps.Any(trap => trap.Loc == loc);

    public bool CanPlaceCharacter(Loc loc, Loc playerLoc, IEnumerable<ILocatable> enemies, bool disallowWaterCell) =>
        IsNotWallCell(loc)
        && loc != playerLoc
        && !(disallowWaterCell && IsWaterCell(loc))
        && !ExistsEnemy(loc, enemies);

    /// <summary>Whether a 2 × 2 character may stand with its north-west cell here; it doesn't stand in its own way.</summary>
    public bool CanPlaceQuadCharacter(IWalker quadCharacter, Loc loc, Loc playerLoc, IEnumerable<ILocatable> enemies)
    {
        // Without this the character's present cells would block a place that overlaps them. The
        // array is made once, as it is searched for up to four cells.
        var others = enemies.Where(enemy => enemy != quadCharacter).ToArray();
        return Array.TrueForAll(
            loc.Quad(),
            cell => cell != playerLoc
                && InRoomExcludeWallCell(cell)
                && (quadCharacter.CanMoveWater || !IsWaterCell(cell))
                && !ExistsEnemy(cell, others));
    }

    /// <summary>Every dry room cell: where things may be placed.</summary>
    public Loc[] CollectRoomCellLocs() => [.. Rooms.SelectMany(room => room.Range(false)).Where(IsRoomCell)];

    /// <summary>
    /// Null if the floor has none.
    /// </summary>
    public Room? GetEnemyHouseRoom() => Array.Find(Rooms, room => room.IsEnemyHouse);

    public bool IsStairsRoom(Room room) => room.IsInside(StairsLoc);

    public void ShowStairs() => Map.SetStairsVisible(MapModel.StairsVisibleState.IsShowing);

    public void HideStairs() => Map.SetStairsVisible(MapModel.StairsVisibleState.IsHidden);

    public void ShowStairsCrystal() => ShowStairs();

    /// <summary>The crystal's place shows, the crystal itself doesn't.</summary>
    public void ShowStairsCrystalPlate() => Map.SetStairsVisible(MapModel.StairsVisibleState.IsCrystalHidden);

    /// <summary>
    /// Leaves the plate in view, so IsStairsVisible stays true; HideStairs is what makes it false.
    /// </summary>
    public void HideStairsCrystal() => ShowStairsCrystalPlate();

    public void RevealMinimap() => Map.MappingModel.VisitAll();

    public int[] GetMinimapInterruptionData() => Map.MappingModel.ToInterruptionData();

    /// <summary>
    /// Passages count here, unlike in CanAdvanceQuad.
    /// </summary>
    private bool IsPassable(Loc loc, bool canMoveWater) =>
        IsRoomCellOrPassageCell(loc) || (canMoveWater && IsWaterCell(loc));
}
