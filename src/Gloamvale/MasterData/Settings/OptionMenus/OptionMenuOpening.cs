using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.Opening)]
public sealed partial class OptionMenuOpening : OptionMenu;
