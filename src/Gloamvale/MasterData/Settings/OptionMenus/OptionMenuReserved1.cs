using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(1)]
public sealed partial class OptionMenuReserved1 : OptionMenu;
