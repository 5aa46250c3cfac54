using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A kind that is never shown.</summary>
[Record, Kind(11)]
public sealed partial class OptionMenuReserved11 : OptionMenu;
