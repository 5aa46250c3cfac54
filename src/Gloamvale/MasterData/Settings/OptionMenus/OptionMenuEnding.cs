using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.Ending)]
public sealed partial class OptionMenuEnding : OptionMenu;
