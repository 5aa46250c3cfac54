using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DungeonShopPriceType.Free)]
public sealed partial class DungeonShopPriceFree : DungeonShopPrice;
