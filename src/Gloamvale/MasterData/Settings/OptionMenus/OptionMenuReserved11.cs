using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(11)]
public sealed partial class OptionMenuReserved11 : OptionMenu;
