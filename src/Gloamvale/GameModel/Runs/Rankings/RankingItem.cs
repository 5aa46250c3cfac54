using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The remembered results of one dungeon.</summary>
[Record(Dependent = true)]
public sealed partial class RankingItem
{
    [Field(0)] public int DungeonMasterId { get; set; }

    [Field(1)] public AdventureResult[] Items { get; set; }
}
