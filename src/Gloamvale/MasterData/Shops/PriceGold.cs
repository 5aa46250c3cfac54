/*
 * Is a price in gold, kind 1 of Price.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)PriceType.Gold)]
public sealed partial class PriceGold : Price
{
    [Field(0)] public int Value { get; set; }
}
