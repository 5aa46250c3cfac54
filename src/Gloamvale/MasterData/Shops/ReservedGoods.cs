/*
 * Is the base of three kinds of goods, numbered 0 to 2 directly in their classes, with no enum as
 * discriminator.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>What a <see cref="ShopMasterReserved"/> holds.</summary>
[Record(Dependent = true)]
[Family(typeof(ReservedGoodsPlain), typeof(ReservedGoodsWithItems), typeof(ReservedGoodsOther))]
public abstract partial class ReservedGoods
{
    [Field(0)] private int Number1 { get; set; }

    [Field(1)] private int Number2 { get; set; }
}
