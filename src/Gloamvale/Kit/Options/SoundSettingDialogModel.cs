namespace Pelvane.Gloamvale;

/// <summary>The volumes, which can be heard as soon as they change.</summary>
public sealed class SoundSettingDialogModel(OptionModel options)
{
    public float BgmVolume
    {
        get => options.BgmVolume;
        set => options.BgmVolume = value;
    }

    public float SeVolume
    {
        get => options.SeVolume;
        set => options.SeVolume = value;
    }

    /// <summary>The window doesn't offer it, since the game has no voices.</summary>
    public float VoiceVolume
    {
        get => options.VoiceVolume;
        set => options.VoiceVolume = value;
    }

    public void SaveClientConfig() => options.SaveClientConfig();
}
