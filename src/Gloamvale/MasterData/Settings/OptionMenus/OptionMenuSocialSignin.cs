using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.SocialSignin)]
public sealed partial class OptionMenuSocialSignin : OptionMenu;
