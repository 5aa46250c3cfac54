using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A scene as one character lives it, or as everybody does.</summary>
[Record(Dependent = true)]
public sealed partial class DramaLibretto
{
    [Field(0), RefersTo(typeof(CharacterMaster))] public int? CharacterMasterId { get; set; }

    [Field(1, ArrayRequired = true)] public DramaSection[] Sections { get; set; }
}
