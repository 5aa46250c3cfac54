using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(2, Dropped = true)]
public sealed partial class DungeonShopPriceReserved : DungeonShopPrice
{
    [Field(0)] private int ReservedNumber { get; set; }
}
