using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the shops at home.</summary>
public static class ShopDialogModels
{
    extension(DialogModelFactory factory)
    {
        public MedalDetailDialogModel CreateMedalDetail() => new(factory.Game.Masters, factory.Game.ShopModel, factory.Game.TimeService);

        public MedalShopDialogModel CreateMedalShop(int characterMasterId) => new(factory.Game.ShopModel, characterMasterId);

        /// <param name="productMaster">What is bought.</param>
        /// <param name="confirmationTextFormat">Asks for it; {0} is its name.</param>
        /// <param name="resultTextFormat">Says that it was bought; {0} is its name.</param>
        public PurchaseDialogModel CreatePurchase(ProductMaster productMaster, string confirmationTextFormat, string resultTextFormat) =>
            new(factory.Game.ProductModel, productMaster, confirmationTextFormat, resultTextFormat);

        public ShopDialogModel CreateShop(int characterMasterId) => new(factory.Game.ShopModel, characterMasterId);

        public ShopPurchaseDialogModel CreateShopPurchase(int shopMasterId, int characterMasterId) =>
            new(factory.Game.Masters, factory.Game.ItemModel, factory.Game.ShopModel, shopMasterId, characterMasterId);

        public TicketShopDialogModel CreateTicketShop() => new(factory.Game.Masters, factory.Game.ExpeditionModel);
    }
}
