/*
 * Makes up settings row 7, the entries of the options menu, possibly null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.OptionMenu)]
public sealed partial class GameSettingMasterOptionMenu : GameSettingMaster
{
    [Field(1)] public OptionMenu[]? Items { get; set; }
}
