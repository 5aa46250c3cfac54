using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(2)]
public sealed partial class ReservedGoodsOther : ReservedGoods;
