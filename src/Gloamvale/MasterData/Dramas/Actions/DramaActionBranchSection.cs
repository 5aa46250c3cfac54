/*
 * Offers the player choices, each a BranchItem naming the section it leads to.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.BranchSection)]
public sealed partial class DramaActionBranchSection : DramaAction
{
    [Field(1, ArrayRequired = true)] public BranchItem[] Items { get; set; }
}
