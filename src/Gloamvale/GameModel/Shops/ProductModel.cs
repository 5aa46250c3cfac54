using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>Sells products: storehouse extensions, expedition tickets and the goods of the medal shop.</summary>
public sealed class ProductModel : ChildModelBase
{
    public INotifyItemChangedItem<int> Gold => Parent.ItemModel.Gold;

    public INotifyItemChangedItem<int> Medal => Parent.ItemModel.Medal;

    /// <returns>Whether the product is the player's now.</returns>
    public bool PurchaseWithGold(ProductMaster master) =>
        master.Price is PriceGold price && Purchase(master, () => PurchaseWithGold(price.Value));

    /// <inheritdoc cref="PurchaseWithGold(ProductMaster)"/>
    public bool PurchaseWithMedal(ProductMaster master) => Purchase(master, () => PurchaseWithMedal(master.Price));

    /// <summary>Pays, if there is enough gold.</summary>
    public bool PurchaseWithGold(int price)
    {
        if (Gold.Item < price)
        {
            return false;
        }

        Parent.ItemModel.AddGold(-price);
        return true;
    }

    /// <summary>Pays, if the price is in medals and there are enough.</summary>
    public bool PurchaseWithMedal(Price? price)
    {
        if (price is not PriceMedal { Value: var medals } || Medal.Item < medals)
        {
            return false;
        }

        Parent.ItemModel.AddMedal(-medals);
        return true;
    }

    /// <summary>Gives what a product stands for.</summary>
    public void Purchase(ProductMaster master)
    {
        if (master.GameSettingMasterStorehouse is not null)
        {
            Parent.ItemModel.ExtendStorehouseCapacity(master.Id);
        }
        else if (master.ExpeditionTicketMaster is { } ticket)
        {
            Parent.ExpeditionModel.AddExpeditionTicket(null, ticket.Value);
        }
        else if (master.ShopMaster is { } shop)
        {
            Parent.ShopModel.AddPurchasedShopMasterId(shop.Id);
        }
    }

    private bool Purchase(ProductMaster master, Func<bool> pay) => Parent.SaveOnce(() =>
    {
        // Nobody pays for a product that stands for nothing.
        if (master is { GameSettingMasterStorehouse: null, ExpeditionTicketMaster: null, ShopMaster: null } || !pay())
        {
            return false;
        }

        Purchase(master);
        return true;
    });
}
