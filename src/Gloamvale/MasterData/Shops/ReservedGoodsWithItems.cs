/*
 * Adds a required array of items, as field 2 after the base's two numbers.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(1)]
public sealed partial class ReservedGoodsWithItems : ReservedGoods
{
    [Field(2, ArrayRequired = true)] private RewardItem[] Items { get; set; }
}
