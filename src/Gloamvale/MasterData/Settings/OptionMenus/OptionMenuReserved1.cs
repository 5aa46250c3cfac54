using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A kind that is never shown.</summary>
[Record, Kind(1)]
public sealed partial class OptionMenuReserved1 : OptionMenu;
