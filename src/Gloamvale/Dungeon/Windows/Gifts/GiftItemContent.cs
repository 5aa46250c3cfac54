namespace Pelvane.Gloamvale.Pages;

public sealed class GiftItemContent(RowFrame frame) : ItemContent<GiftItemContentModel>(frame);
