using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(0)]
public sealed partial class ReservedGoodsPlain : ReservedGoods;
