/*
 * Makes up settings row 5, whose only public value of its own is AppleId.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.Home)]
public sealed partial class GameSettingMasterHome : GameSettingMaster
{
    [Field(1)] private int ReservedNumber { get; set; }

    [Field(2)] public string? AppleId { get; set; }
}
