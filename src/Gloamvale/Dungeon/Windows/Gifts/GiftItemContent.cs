using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages;

public sealed class GiftItemContent(RowFrame frame) : ItemContent<GiftItemContentModel>(frame);
