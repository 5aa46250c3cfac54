/*
 * Makes up settings row 11, the goods sold inside dungeons; the array may be null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.DungeonShop)]
public sealed partial class GameSettingMasterDungeonShop : GameSettingMaster
{
    [Field(1)] public DungeonShopMaster[]? DungeonShopMasters { get; set; }
}
