namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Where the hero walks. The village's picture is painted from these places too.</summary>
public static class VillagePaths
{
    public static IReadOnlyList<CharacterNode> Nodes { get; } =
    [
        new(0, new(40, -166), [10, 20, 30]),
        new(10, new(120, -126), [11, 0]),
        new(11, new(40, -86), [10, 12]),
        new(12, new(120, -46), [11, 13]),
        new(13, new(200, -6), [12, 14], TerminalNode.Dungeon),
        new(14, new(280, 34), [13]),
        new(20, new(-40, -126), [0, 21]),
        new(21, new(-100, -86), [20, 22]),
        new(22, new(-170, -2), [21], TerminalNode.Ranking),
        new(30, new(-40, -206), [0, 31]),
        new(31, new(-120, -246), [30, 32]),
        new(32, new(-40, -286), [31, 33]),
        new(33, new(40, -326), [32, 34, 40]),
        new(34, new(-40, -366), [33], TerminalNode.Expedition),
        new(40, new(120, -366), [33], TerminalNode.Item),
    ];

    /// <summary>The square in the middle, where the hero appears.</summary>
    public static CharacterNode Home { get; } = Get(0);

    /// <summary>Behind the dungeon's gate, where the hero can't be seen.</summary>
    public static CharacterNode Beyond { get; } = Get(14);

    public static CharacterNode Get(int id) => Nodes.First(node => node.Id == id);

    /// <summary>The hero turns back only at a dead end.</summary>
    public static CharacterNode ChooseNext(CharacterNode current, CharacterNode previous, Random random) =>
        current.Connections.Where(id => id != previous.Id).ToArray() is { Length: > 0 } ways ? Get(ways[random.Next(ways.Length)]) : previous;
}
