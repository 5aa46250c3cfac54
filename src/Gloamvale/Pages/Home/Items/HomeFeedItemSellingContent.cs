/*
 * Draws a row exactly as ItemContent does, fixing just the model type.
 */
namespace Pelvane.Gloamvale.Pages.Home;

public sealed class HomeFeedItemSellingContent(RowFrame frame) : ItemContent<HomeFeedItemSellingContentModel>(frame);
