using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
[Family(
    typeof(DungeonShopPriceMedal),
    typeof(DungeonShopPriceFree),
    typeof(DungeonShopPriceReserved),
    Discriminator = typeof(DungeonShopPriceType))]
public abstract partial class DungeonShopPrice;
