/*
 * Makes up settings row 10: the minutes between ads and their limit per day.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.DungeonAd)]
public sealed partial class GameSettingMasterDungeonAd : GameSettingMaster
{
    [Field(1)] public int AdIntervalTimeMinutes { get; set; }

    [Field(2)] public int MaxAdCountPerDay { get; set; }
}
