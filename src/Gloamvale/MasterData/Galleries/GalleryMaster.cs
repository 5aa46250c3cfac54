using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An entry of the collection, which may stand for several variants. The first one gives the picture.</summary>
[Record(Key = nameof(Id), Dependent = true)]
[Family(
    typeof(GalleryMasterEnemy),
    typeof(GalleryMasterItem),
    typeof(GalleryMasterEquipment),
    Discriminator = typeof(GalleryMasterType))]
public abstract partial class GalleryMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1, Name = "order")] public int? OrderInternal { get; set; }

    [Field(2)] public bool HideIfNotAquired { get; set; }

    [Field(3)] public string? Memo { get; set; }

    public int Order => OrderInternal ?? Id;
}
