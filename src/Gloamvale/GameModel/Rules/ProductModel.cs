using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>Sells products: storehouse extensions, expedition tickets and the goods of the medal shop.</summary>
public sealed class ProductModel : ChildModelBase
{
    public INotifyItemChangedItem<int> Gold => Parent.ItemModel.Gold;

    public INotifyItemChangedItem<int> Medal => Parent.ItemModel.Medal;

    private long? RunStamp => Parent.DungeonModel.DungeonInterruptionStorage.ReadIfReadable()?.Stamp;

    /// <returns>False when the player can't pay, or has the product already.</returns>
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

    /// <summary>Pays for goods that go into a run's bag, and so into another file. The payment is open until that is saved too.</summary>
    public bool PurchaseInRun(Price? price) => Parent.SaveOnce(() =>
    {
        var isPaid = PurchaseWithMedal(price);
        if (isPaid && price is PriceMedal { Value: var medals } && RunStamp is { } stamp)
        {
            Parent.Change(SyncDifference.Update(nameof(Repository.OpenPayment), new OpenPayment(medals, stamp)));
        }

        return isPaid;
    });

    /// <summary>Closes an open payment. If the program had ended before the run was saved with the goods, the medals come back.</summary>
    public void SettlePayment() => Parent.SaveOnce(() =>
    {
        if (Repository.OpenPayment.Item is { } payment)
        {
            Parent.ItemModel.AddMedal(RunStamp == payment.RunStamp ? payment.Medals : 0);
            Parent.Change(SyncDifference.Remove(nameof(Repository.OpenPayment), payment));
        }
    });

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

    /// <summary>Whether the player would get anything for the price.</summary>
    private bool IsOnSale(ProductMaster master) => master switch
    {
        { GameSettingMasterStorehouse: not null } => !Parent.ItemModel.IsStorehouseExtendedBy(master.Id),
        { ExpeditionTicketMaster: not null } => true,
        { ShopMaster: { } shop } => Parent.ShopModel.IsAvailablePurchase(shop),
        _ => false,
    };

    private bool Purchase(ProductMaster master, Func<bool> pay) => Parent.SaveOnce(() =>
    {
        if (!IsOnSale(master) || !pay())
        {
            return false;
        }

        Purchase(master);
        return true;
    });
}
