/*
 * Sets new stairs at the world position of a cell.
 */
namespace InGame;

public static class FieldStairsFactory
{
    public static FieldStairs Create(Loc loc) => new(SSStairs.Create(loc.ToPosition()));
}
