using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Home;

public sealed class MemoriesDialogModel(MasterRepository masters, GalleryModel galleryModel)
{
    public Fraction<int> GetGalleryProgress(GalleryMasterType type) => GallerySelectionDialogModel.GetGalleryProgress(masters, galleryModel, null, type);
}
