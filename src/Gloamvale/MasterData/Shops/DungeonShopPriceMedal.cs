/*
 * Is a price in medals for goods sold in dungeons.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DungeonShopPriceType.Medal)]
public sealed partial class DungeonShopPriceMedal : DungeonShopPrice
{
    [Field(0)] public int PriceMedal { get; set; }
}
