using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GalleryMasterType.Item)]
public sealed partial class GalleryMasterItem : GalleryMaster
{
    [Field(4, ArrayRequired = true), RefersTo(typeof(ItemMaster))] public int[] ItemMasterIds { get; set; }

    public int ItemMasterId => ItemMasterIds[0];
}
