using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.Gamepad)]
public sealed partial class OptionMenuGamepad : OptionMenu;
