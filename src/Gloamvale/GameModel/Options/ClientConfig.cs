using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The settings of this device, as they are stored.</summary>
[Record]
public sealed partial class ClientConfig
{
    /// <summary>From 0 to 1, as the other volumes.</summary>
    [Field(0)] public double BgmVolume { get; set; }

    [Field(1)] public double SeVolume { get; set; }

    [Field(2)] public double VoiceVolume { get; set; }

    [Field(3)] public LanguageCode LanguageCode { get; set; }

    [Field(4)] public bool IsLeftHanded { get; set; }

    [Field(5)] public bool IsSignin { get; set; }

    [Field(6)] public bool UsePushNotifications { get; set; }

    [Field(7)] public bool IsDashModeDisabled { get; set; }

    [Field(8)] public bool? DefaultIsAutoDashInternal { get; set; }

    [Field(9)] public bool? IsUseGamePadInternal { get; set; }

    [Field(10)] public bool? IsSwapButtonsInternal { get; set; }

    public bool DefaultIsAutoDash
    {
        get => DefaultIsAutoDashInternal is true;
        set => DefaultIsAutoDashInternal = value;
    }

    /// <summary>Gamepads count until the player says otherwise.</summary>
    public bool IsUseGamePad
    {
        get => IsUseGamePadInternal is not false;
        set => IsUseGamePadInternal = value;
    }

    public bool IsSwapButtons
    {
        get => IsSwapButtonsInternal is true;
        set => IsSwapButtonsInternal = value;
    }

    /// <summary>The settings with which the game starts for the first time.</summary>
    public static ClientConfig CreateDefault() => new() { BgmVolume = 1, SeVolume = 1, VoiceVolume = 1, IsSignin = true, UsePushNotifications = true };

    /// <summary>Replaces the values that the game would never have stored.</summary>
    internal ClientConfig Mend()
    {
        (BgmVolume, SeVolume, VoiceVolume) = (MendVolume(BgmVolume), MendVolume(SeVolume), MendVolume(VoiceVolume));
        LanguageCode = Enum.IsDefined(LanguageCode) ? LanguageCode : LanguageCode.Undefined;
        return this;

        static double MendVolume(double volume) => double.IsNaN(volume) ? 1 : Math.Clamp(volume, 0, 1);
    }
}
