using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class GalleryReward
{
    [Field(0)] public int Count { get; set; }

    [Field(1)] public int GiftMasterId { get; set; }

    public GiftMaster? GiftMaster => MasterRepository.GetGift(GiftMasterId);
}
