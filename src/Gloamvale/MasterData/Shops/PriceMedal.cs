/*
 * Is a price in medals, kind 2 of Price.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)PriceType.Medal)]
public sealed partial class PriceMedal : Price
{
    [Field(0)] public int Value { get; set; }
}
