using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GalleryMasterType.Equipment)]
public sealed partial class GalleryMasterEquipment : GalleryMaster
{
    [Field(4, ArrayRequired = true), RefersTo(typeof(ItemMaster))] public int[] ItemMasterIds { get; set; }

    public int ItemMasterId => ItemMasterIds[0];
}
