using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A gift for reaching a floor.</summary>
[Record(Dependent = true)]
public sealed partial class DungeonReward
{
    /// <summary>The last floor, when there is no number.</summary>
    [Field(0)] public int? FloorNumber { get; set; }

    [Field(1), RefersTo(typeof(GiftMaster))] public int? GiftMasterId { get; set; }

    /// <summary>Used when there is no gift for everybody.</summary>
    [Field(2)] public GiftForEachCharacter[]? GiftForEachCharacters { get; set; }
}
