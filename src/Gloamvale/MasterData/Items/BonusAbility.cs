using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An extra ability of one item.</summary>
[Record]
public sealed partial class BonusAbility
{
    /// <summary>The rank from which it was drawn.</summary>
    [Field(0)] public int CorrectedRank { get; set; }

    [Field(1)] public Ability? Ability { get; set; }
}
