/*
 * Is the base of the option entries, whose concrete class follows from a kind number. Most kinds
 * take theirs from OptionMenuType; the three reserved ones state 1, 10 and 11 directly.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An entry of the options. Switches have <c>{0}</c> in their title for on or off.</summary>
[Record]
[Family(
    typeof(OptionMenuReserved1),
    typeof(OptionMenuSoundSetting),
    typeof(OptionMenuSocialSignin),
    typeof(OptionMenuPushNotification),
    typeof(OptionMenuSupport),
    typeof(OptionMenuCredit),
    typeof(OptionMenuOpening),
    typeof(OptionMenuEnding),
    typeof(OptionMenuSelectLanguage),
    typeof(OptionMenuReserved10),
    typeof(OptionMenuReserved11),
    typeof(OptionMenuOpenUrl),
    typeof(OptionMenuHowToPlay),
    typeof(OptionMenuLicense),
    typeof(OptionMenuPrivacyPolicy),
    typeof(OptionMenuGamepad),
    Discriminator = typeof(OptionMenuType))]
public abstract partial class OptionMenu
{
    /// <summary>
    /// Takes field 0, so the derived entries number their own fields from 1.
    /// </summary>
    [Field(0)] public string Title { get; set; }
}
