using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A kind that the game no longer sells; it is declared so that older tables can be read.</summary>
[Record, Kind(2, Dropped = true)]
public sealed partial class ShopMasterReserved : ShopMaster
{
    [Field(3)] private ReservedGoods? Goods { get; set; }
}
