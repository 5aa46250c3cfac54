using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages.Home;

public sealed class GalleryRewardContent(RowFrame frame) : ItemContent<GalleryRewardContentModel>(frame);
