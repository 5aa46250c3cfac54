using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A story scene that the player has seen.</summary>
[Record(Key = nameof(Id))]
public sealed partial class ReadDrama
{
    /// <summary>The other fields in one number.</summary>
    [Field(0)] public int Id { get; set; }

    [Field(1)] public DramaCategory Category { get; set; }

    [Field(2)] public int DramaId { get; set; }

    /// <summary>For whom it was shown; 0 when it is the same for everybody.</summary>
    [Field(3)] public int CharacterMasterId { get; set; }
}
