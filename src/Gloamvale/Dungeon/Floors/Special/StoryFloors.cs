/*
 * Builds each story floor anew at every call from a drawing, a look, the stairs and the player's
 * start; only the ending floor adds enemies.
 */
namespace InGame;

/// <summary>The floors on which stories and expeditions play.</summary>
internal static class StoryFloors
{
    /// <summary>
    /// Column 0 is where the closing quotes stand, so moving them shifts the drawing against the
    /// two cells given below it.
    /// </summary>
    public static SpecialFloor GetExpeditionFloorData(DungeonMapChipType mapChipId) => new(
        """
        .~~~.......
        .~~........
        ........~~~
        ........~..
        .......~~..
        ...........
            ~+
             +
             +~~~~~~
             +~~~~~~
             +    ~~
             +
           .....
           ~..~~~~~~
           ~~.~.
              ~
              ~
              ~~~~~~
        """,
        mapChipId,
        new Loc(0, 5),
        new Loc(13, 5));

    public static SpecialFloor GetOpeningFloorData() => new(TestFloors.Block(15, 18), DungeonMapChipType.Normal, new Loc(0, 0), new Loc(10, 9));

    /// <summary>Two rows of monsters wait for the hero in a hall.</summary>
    public static SpecialFloor GetEndingFloorData() => new(
        string.Join('\n', Enumerable.Repeat(new string(' ', 32), 2).Concat(Enumerable.Repeat("  " + new string('.', 30), 11))),
        DungeonMapChipType.Normal,
        new Loc(0, 0),
        new Loc(6, 9))
    {
        // Two rows of seven: i 0 gives id 1 at (5, 6), and i 7 gives id 8 at (4, 6). The player at
        // (6, 9) stands before the middle of the nearer row.
        Enemies = [.. Enumerable.Range(0, 14).Select(i => new SpecialObject(i + 1, 5 - i / 7, 6 + i % 7))],
    };
}
