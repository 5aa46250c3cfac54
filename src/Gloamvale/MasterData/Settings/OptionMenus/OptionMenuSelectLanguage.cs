using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.SelectLanguage)]
public sealed partial class OptionMenuSelectLanguage : OptionMenu;
