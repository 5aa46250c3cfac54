using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A kind that is never shown.</summary>
[Record, Kind(10)]
public sealed partial class OptionMenuReserved10 : OptionMenu;
