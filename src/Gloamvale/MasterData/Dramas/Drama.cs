/*
 * Holds one scene as a list of librettos; a libretto whose CharacterMasterId is null serves
 * everybody.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A story scene in its versions.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class Drama
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string? Title { get; set; }

    [Field(2, ArrayRequired = true)] public DramaLibretto[] Librettos { get; set; }
}
