/*
 * Opens the shop, the medal shop and the medal window, and follows the player's answer from one to
 * the next. The medal window and the medal shop call each other, so the player can go back and
 * forth; any other answer ends the chain.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <content>The shops, and the ways between them.</content>
public partial class HomeViewBase
{
    protected async Task ShowShopDialogAsync(HomePageModel model, CancellationToken ct)
    {
        var characterId = model.LatestSelectedCharacterMaster.Id;
        switch (await ShowAsync<ShopNavigationType>(this.Dialogs.CreateShop(characterId), ct))
        {
            case ShopNavigationType.MyBag:
                await ShowItemSelectionDialogAsync(ItemStorageType.Baggage, characterId, ct);
                break;
            case ShopNavigationType.MedalShop:
                await ShowMedalShopDialogAsync(model, ct);
                break;
        }

        // What was bought may be new to the gallery.
        await ShowGalleryRewardAsync(model, ct);
    }

    protected async Task ShowMedalDialogAsync(HomePageModel model, CancellationToken ct)
    {
        if (await ShowAsync<ShopNavigationType>(this.Dialogs.CreateMedalDetail(), ct) == ShopNavigationType.MedalShop)
        {
            await ShowMedalShopDialogAsync(model, ct);
        }
    }

    /// <summary>
    /// Going back and forth nests the calls, and they return together once a window is left without
    /// moving on. ShowShopDialogAsync therefore hands out gallery rewards after the whole chain.
    /// </summary>
    private async Task ShowMedalShopDialogAsync(HomePageModel model, CancellationToken ct)
    {
        if (await ShowAsync<ShopNavigationType>(this.Dialogs.CreateMedalShop(model.LatestSelectedCharacterMaster.Id), ct) == ShopNavigationType.Medal)
        {
            await ShowMedalDialogAsync(model, ct);
        }
    }
}
