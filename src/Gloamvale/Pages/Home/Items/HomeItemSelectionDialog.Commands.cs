/*
 * Carries out what the player asks for in the item window: sorting, moving, selling, equipping and
 * extending the storehouse. The buttons' actions and those of a single row meet in MoveItemAsync
 * and ConfirmSellAsync, which take one item or many. A move into the storehouse is tried first,
 * then an extension is offered, and after a purchase the move is tried once more. The two static
 * methods take their model and user as arguments, so they work without this dialog.
 */
using Pelvane.Gloamvale.ResourceModel;
using Terms = Pelvane.Gloamvale.TermDefinition.HomeItemSelectionDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>What the buttons and rows do.</content>
public sealed partial class HomeItemSelectionDialog
{
    /// <summary>Puts items of the bag into the storehouse, and offers to extend it when they don't fit.</summary>
    /// <returns>Whether they were moved.</returns>
    public static async Task<bool> MoveItemToStorehouseAsync(ItemModel itemModel, IDialogUser user, IReadOnlyCollection<int> ids) =>
        itemModel.MoveToStorehouse(ids)
        || (await user.GetDialogGroup().ShowAsync(
                Terms.ConfirmStorehouseExtension, CommonDialogMode.OkCancel, buttonLabels: [TermDefinition.Common.Close, Terms.ExpandStorehouse])
            && await ExtensionStorehouseAsync(itemModel, user)
            && itemModel.MoveToStorehouse(ids));

    /// <summary>Offers the next extension of the storehouse.</summary>
    /// <returns>Whether the player has bought it.</returns>
    public static async Task<bool> ExtensionStorehouseAsync(ItemModel itemModel, IDialogUser user)
    {
        // Needs both the permission and a product to sell; if either is missing, the player is
        // told that the maximum is reached.
        if (itemModel is { CanExtendStorehouse: true, ExtendStorehouseCapacityProductMaster: { } product })
        {
            return await user.GetDialogGroup().ShowAsync<bool>(user.Dialogs.CreatePurchase(
                product, TermDefinition.PurchaseDialog.ConfirmPurchaseExpandMessageFormat, TermDefinition.PurchaseDialog.CompletedPurchaseExpandMessageFormat));
        }

        await user.GetDialogGroup().ShowAsync(TermDefinition.ExtendStorehouseCapacityDialog.StorehouseCapacityMaxErrorMessage);
        return false;
    }

    private void Sort()
    {
        Model.SortItems();
        _selectAll.IsOn = false;
    }

    /// <summary>
    /// Follows a change in what is stored, whereas Sort reorders through the model. Both switch
    /// _selectAll off.
    /// </summary>
    private void Refresh()
    {
        Model.Invalidate();
        _selectAll.IsOn = false;
    }

    private async Task ConfirmExtensionStorehouseAsync()
    {
        if (await ExtensionStorehouseAsync(Model.ItemModel, this))
        {
            Refresh();
        }
    }

    private async Task MoveItemAsync(int[] ids)
    {
        // The direction depends on the open tab. From the bag, a failure has already been through
        // the offer to extend, so no refusal is added; from the storehouse, the target is the
        // selected character's bag and a failure is refused aloud.
        if (IsBaggage ? await MoveItemToStorehouseAsync(Model.ItemModel, this, ids) : Model.ItemModel.MoveToBaggage(Model.SelectedCharacterMasterId, ids))
        {
            Refresh();
            this.Play(SoundEffects.SystemMoveItem);
        }
        else if (IsBaggage)
        {
            // The player may have bought an extension that still wasn't enough.
            Model.Recount();
        }
        else
        {
            await Group.RefuseAsync(TermDefinition.Common.CanNotMoveItem);
        }
    }

    private async Task ConfirmSellAsync(Item[] items)
    {
        // One unsellable item stops the whole sale: of 5 items with 2 unsellable, those 2 are
        // listed and none is sold. FindAll gives an empty array when there are none, which the
        // pattern doesn't match.
        if (Array.FindAll(items, static item => item.KnownItemMaster.IsDisableSale) is [_, ..] unsellable)
        {
            await Group.ShowAsync(this.Dialogs.CreateHomeFeedItemSelling(unsellable), NavigationToken);
        }
        else if (await Group.ShowAsync<bool>(this.Dialogs.CreateHomeItemSelling(items), NavigationToken))
        {
            _selectAll.IsOn = false;
            this.Play(SoundEffects.EffectMoneyCheckOut);
            // The ids come from the array handed in, so switching _selectAll off beforehand
            // doesn't change what is sold.
            Model.SellItem([.. items.Select(static item => item.Id)]);
        }
    }

    private async Task OperateAsync(HomeItemSelectionContentModel row)
    {
        var item = row.Item;
        // Equipping is offered just from the bag, and there just for types that can be equipped.
        var operation = this.Dialogs.CreateHomeItemOperation(item, IsBaggage && item.KnownItemMaster.Type.CanEquip(), row.IsEquipped, Model.SelectionType);
        // Closing the window answers with Close, which has no case, so nothing happens.
        switch (await Group.ShowAsync<HomeItemOperationResultType>(operation, NavigationToken))
        {
            case HomeItemOperationResultType.Move:
                await MoveItemAsync([item.Id]);
                break;
            case HomeItemOperationResultType.Sell:
                await ConfirmSellAsync([item]);
                break;
            // Must stand before the plain Equip case, which would otherwise take cursed items too.
            case HomeItemOperationResultType.Equip when item.IsCursed:
                await Group.RefuseAsync(TermDefinition.HomePage.CursedItemsCanNotBeEquipped);
                break;
            case HomeItemOperationResultType.Equip:
                this.Play(SoundEffects.PlayerEquipment);
                Model.Equip(item);
                break;
        }
    }
}
