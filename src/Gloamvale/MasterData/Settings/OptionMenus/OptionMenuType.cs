/*
 * Numbers the option entries in use; 1, 10 and 11 belong to reserved classes, so don't reuse them.
 */
namespace Pelvane.Gloamvale;

public enum OptionMenuType
{
    SoundSetting = 2,
    SocialSignin = 3,
    PushNotification = 4,
    Support = 5,
    Credit = 6,
    Opening = 7,
    Ending = 8,
    SelectLanguage = 9,
    OpenUrl = 12,
    HowToPlay = 13,
    License = 14,
    PrivacyPolicy = 15,
    Gamepad = 16,
}
