using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A floor drawn by hand: grids of numbers, with commas between cells and line breaks between rows.</summary>
[Record(Key = nameof(Id))]
public sealed partial class FixedFloorMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string? Name { get; set; }

    [Field(2)] public string MapData { get; set; }

    [Field(3)] public string? EnemyData { get; set; }

    [Field(4)] public string? ItemData { get; set; }

    [Field(5)] public string? TrapData { get; set; }

    [Field(6)] public string? TipsData { get; set; }

    [Field(7)] public string? Memo { get; set; }
}
