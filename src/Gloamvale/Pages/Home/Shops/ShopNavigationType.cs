namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Where the player goes from a shop.</summary>
public enum ShopNavigationType
{
    Back = 0,
    MyBag = 1,
    MedalShop = 2,

    /// <summary>To the window that hands out medals.</summary>
    Medal = 3,
}
