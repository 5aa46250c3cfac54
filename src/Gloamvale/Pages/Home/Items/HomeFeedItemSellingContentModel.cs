/*
 * Gives the base row a thumbnail, never marked as equipped, and the coloured name.
 */
namespace Pelvane.Gloamvale.Pages.Home;

public sealed record HomeFeedItemSellingContentModel(Item Item) : ItemContentModel(new(Item, isEquipped: false), Item.GetDisplayNameWithColor());
