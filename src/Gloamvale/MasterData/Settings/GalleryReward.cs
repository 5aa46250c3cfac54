/*
 * Ties a count to the gift, a row of GiftMaster, that rewards it.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class GalleryReward
{
    [Field(0)] public int Count { get; set; }

    [Field(1), RefersTo(typeof(GiftMaster))] public int GiftMasterId { get; set; }
}
