using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.Credit)]
public sealed partial class OptionMenuCredit : OptionMenu;
