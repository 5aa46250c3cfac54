/*
 * Finds the icon for a currency, for price tags and purses.
 */
using InGame;

namespace Pelvane.Gloamvale.UI;

public static class CurrencyExtensions
{
    /// <summary>
    /// Ticket has no picture here and borrows an item icon through the default case.
    /// </summary>
    public static Sprite? LoadIcon(this Currency currency) => currency switch
    {
        Currency.Gold => AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_gold"),
        Currency.Medal => AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_medal"),
        _ => ResourceLoader.LoadItemIconSprite(ItemCategoryType.ExpeditionTicket, 1),
    };
}
