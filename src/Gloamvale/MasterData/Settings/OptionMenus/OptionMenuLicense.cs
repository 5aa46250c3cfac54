using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.License)]
public sealed partial class OptionMenuLicense : OptionMenu;
