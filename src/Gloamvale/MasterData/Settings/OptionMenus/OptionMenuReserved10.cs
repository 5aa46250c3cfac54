using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(10)]
public sealed partial class OptionMenuReserved10 : OptionMenu;
