using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A choice that the player has.</summary>
[Record(Dependent = true)]
public sealed partial class BranchItem
{
    [Field(0)] public string Description { get; set; }

    [Field(1)] public string SectionIdentifier { get; set; }
}
