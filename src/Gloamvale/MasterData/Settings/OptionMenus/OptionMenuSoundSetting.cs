using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.SoundSetting)]
public sealed partial class OptionMenuSoundSetting : OptionMenu;
