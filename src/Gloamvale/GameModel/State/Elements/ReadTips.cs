using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A tip that the player has read.</summary>
[Record(Key = nameof(Id))]
public sealed partial class ReadTips
{
    [Field(0)] public int Id { get; set; }

    /// <summary>Where it was read; 0 for tips outside the dungeons.</summary>
    [Field(1)] public int DungeonId { get; set; }

    [Field(2)] public int TipsId { get; set; }
}
