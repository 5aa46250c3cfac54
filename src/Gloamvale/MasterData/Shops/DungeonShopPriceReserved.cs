using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A kind that the game no longer has; readers pass over it.</summary>
[Record, Kind(2, Dropped = true)]
public sealed partial class DungeonShopPriceReserved : DungeonShopPrice
{
    [Field(0)] private int ReservedNumber { get; set; }
}
