using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>A tamed monster that the player may mark.</summary>
public sealed partial class FavoriteMonstersContentModel(GalleryMasterEnemy galleryMasterEnemy) : BindableBase
{
    public GalleryMasterEnemy GalleryMasterEnemy => galleryMasterEnemy;

    [BindableProperty] public partial bool IsFavorite { get; set; }
}
