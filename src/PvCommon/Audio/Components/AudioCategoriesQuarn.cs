namespace PvCommon.Audio.Quarn;

/// <summary>The categories that a play list in a scene can name.</summary>
public enum AudioCategoriesQuarn
{
    Default = 0,
    Bgm = 1,
    SoundEffect = 2,
}
