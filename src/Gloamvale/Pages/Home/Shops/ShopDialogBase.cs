using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.ShopDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A shop at home. It stays open while the player buys, and answers with where he goes next.</summary>
public abstract class ShopDialogBase<TModel> : ResultDialogBase<TModel, ShopNavigationType>, IAudioConsumer, IDialogUser
    where TModel : ShopDialogModelBase
{
    /// <summary>Fills a list with the entries, and sells what the player chooses there.</summary>
    protected void SetContentListView(ListFrame list, Func<ShopContentModelBase[]> getRows)
    {
        var chosen = 0;
        Show(getRows, rows =>
        {
            // After a purchase, keys go on from the same place.
            list.FirstModel = rows.ElementAtOrDefault(Math.Min(chosen, rows.Length - 1));
            list.View.DataContext = rows;
            list.Placeholder.Content = rows.Length == 0 ? Terms.ListIsEmpty : "";
        });
        list.View.ItemClicked.Subscribe<ShopContentModelBase>(row =>
        {
            chosen = Array.IndexOf(getRows(), row);
            FireAndForget(BuyAsync(row.Master));
        });
    }

    private async Task BuyAsync(ShopMaster master)
    {
        var isWanted = await Group.ShowAsync<bool>(this.Dialogs.CreateShopPurchase(master.Id, Model.CharacterMasterId));

        // What costs medals has been paid for by now.
        if (!isWanted || master is not ShopMasterGold entry)
        {
            return;
        }

        if (Model.Gold >= entry.SellingPrice && !Model.CanBuy)
        {
            if (await Group.ShowAsync(Terms.BaggageIsFull, CommonDialogMode.OkCancel, buttonLabels: [TermDefinition.Common.Close, Terms.SortItems]))
            {
                Close(ShopNavigationType.MyBag);
            }
        }
        else if (Model.BuyItem(entry))
        {
            this.Play(SoundEffects.EffectMoneyCheckOut);
            var format = entry.SellingType == SellingType.JustOnce ? Terms.BuyMessageForJustOnceItemFormat : Terms.BuyMessageFormat;
            await Group.ShowAsync(string.Format(format, entry.Item.GetDisplayName()));
        }
        else
        {
            await Group.RefuseAsync(TermDefinition.Common.NotEnoughGoldMessage);
        }
    }
}
