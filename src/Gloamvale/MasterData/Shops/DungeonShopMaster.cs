using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Something sold inside a dungeon.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class DungeonShopMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Order { get; set; }

    [Field(2)] public RewardItem Item { get; set; }

    /// <summary>The ways to get it.</summary>
    [Field(3)] public DungeonShopPrice[] Prices { get; set; }

    [Field(4)] public string? Memo { get; set; }
}
