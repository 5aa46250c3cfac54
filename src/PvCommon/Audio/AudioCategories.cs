/*
 * Shares one object per category, because volumes and channel limits belong to the instance, not
 * its name.
 */
namespace PvCommon.Audio;

public static class AudioCategories
{
    public static AudioCategory Default { get; } = new("", 4);

    public static AudioCategory SoundEffect { get; } = new("se", 16);

    public static AudioCategory Bgm { get; } = new("bgm", 4);

    public static AudioCategory Voice { get; } = new("voice", 2);
}
