using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.Gifts)]
public sealed partial class GameSettingMasterGifts : GameSettingMaster
{
    [Field(1)] public int[]? OneTimeGiftMasterIds { get; set; }

    [Field(2)] public int? DailyGiftMasterId { get; set; }

    public IEnumerable<GiftMaster?>? StartingGiftMaster => OneTimeGiftMasterIds?.Select(id => MasterRepository.GetGift(id));

    public GiftMaster? DailyGiftMaster => MasterRepository.GetGift(DailyGiftMasterId);
}
