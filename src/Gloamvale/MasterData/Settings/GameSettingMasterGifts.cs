/*
 * Makes up settings row 6: the gifts given once and the daily one, as ids in GiftMaster; both may
 * be null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.Gifts)]
public sealed partial class GameSettingMasterGifts : GameSettingMaster
{
    [Field(1), RefersTo(typeof(GiftMaster), As = "StartingGiftMaster")] public int[]? OneTimeGiftMasterIds { get; set; }

    [Field(2), RefersTo(typeof(GiftMaster), As = "DailyGiftMaster")] public int? DailyGiftMasterId { get; set; }
}
