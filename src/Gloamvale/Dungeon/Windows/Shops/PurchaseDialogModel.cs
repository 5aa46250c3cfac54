namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A product that the player is about to buy.</summary>
/// <param name="ProductModel">Pays for it and hands it out.</param>
/// <param name="ProductMaster">The product.</param>
/// <param name="ConfirmationTextFormat">Asks for it; {0} is its name.</param>
/// <param name="ResultTextFormat">Says that it was bought; {0} is its name. Nothing is said when it is empty.</param>
/// <param name="DescriptionText">Ends the question.</param>
public sealed record PurchaseDialogModel(
    ProductModel ProductModel, ProductMaster ProductMaster, string ConfirmationTextFormat, string ResultTextFormat, string? DescriptionText = null)
{
    public int Gold => ProductModel.Gold.Item;

    public int Medal => ProductModel.Medal.Item;

    /// <summary>Pays for a product and hands it out; without a product, only pays the price.</summary>
    /// <returns>Whether it was paid.</returns>
    public static bool PurchaseWithMedal(ProductModel productModel, ProductMaster? productMaster, Price? price) =>
        productMaster is null ? productModel.PurchaseInRun(price) : productModel.PurchaseWithMedal(productMaster);

    /// <returns>Whether the product is the player's now.</returns>
    public bool PurchaseWithGold()
    {
        var isPaid = ProductModel.PurchaseWithGold(ProductMaster);
        if (isPaid)
        {
            Analytics.CustomEvent($"PurchaseWithGold {ProductMaster.Id}");
        }

        return isPaid;
    }
}
