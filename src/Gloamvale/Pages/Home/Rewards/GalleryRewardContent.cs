namespace Pelvane.Gloamvale.Pages.Home;

public sealed class GalleryRewardContent(RowFrame frame) : ItemContent<GalleryRewardContentModel>(frame);
