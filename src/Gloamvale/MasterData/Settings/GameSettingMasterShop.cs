/*
 * Makes up settings row 9: the daily time zones of the medal campaign and the limits on medals,
 * per zone and in total.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.Shop)]
public sealed partial class GameSettingMasterShop : GameSettingMaster
{
    [Field(1)] public CampaignTimeZone[]? TimeZones { get; set; }

    /// <summary>For each time zone.</summary>
    [Field(2)] public int MedalAcquisitionUpperLimit { get; set; }

    [Field(3)] public int TotalMedalUpperLimit { get; set; }
}
