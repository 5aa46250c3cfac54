/*
 * Makes up settings row 2: the storehouse's capacity at the start, the products that extend it and
 * the amount that each one adds.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.Storehouse)]
public sealed partial class GameSettingMasterStorehouse : GameSettingMaster
{
    [Field(1)] public int DefaultStorehouseCapacity { get; set; }

    [Field(2), RefersTo(typeof(ProductMaster), As = "ExtendStorehouseCapacityProductMaster")] public int[]? ExtendStorehouseCapacityProductMasterIds { get; set; }

    /// <summary>What each of the products adds.</summary>
    [Field(3)] public int ExtendStorehouseCapacity { get; set; }
}
