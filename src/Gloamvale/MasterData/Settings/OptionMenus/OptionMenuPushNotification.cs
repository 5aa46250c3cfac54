using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.PushNotification)]
public sealed partial class OptionMenuPushNotification : OptionMenu;
