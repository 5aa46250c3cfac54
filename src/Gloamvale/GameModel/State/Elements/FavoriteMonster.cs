using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A monster of the ranch that the player likes best.</summary>
[Record(Key = nameof(GalleryMasterId), Dependent = true)]
public sealed partial class FavoriteMonster
{
    [Field(0), RefersTo(typeof(GalleryMaster))] public int GalleryMasterId { get; set; }
}
