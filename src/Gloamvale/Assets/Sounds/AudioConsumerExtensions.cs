using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>Plays through the scene's audio player. Elements outside a scene, such as a first error message, stay silent.</summary>
public static class AudioConsumerExtensions
{
    private const float FadeSeconds = 0.8f;

    /// <summary>Music goes on if it plays already and replaces other music; a sound replaces itself.</summary>
    public static AudioSequencer? Play(this IAudioConsumer consumer, IPlayList? playList)
    {
        if (playList is null)
        {
            return null;
        }

        if (playList.Category == AudioCategories.Bgm)
        {
            return consumer.PlayAsBgm(playList);
        }

        if (playList.Category == AudioCategories.SoundEffect)
        {
            return consumer.PlayAsSoundEffect(playList);
        }

        Log.Error("未対応のオーディオ カテゴリー");
        return null;
    }

    public static AudioSequencer? PlayAsBgm(this IAudioConsumer consumer, IPlayList bgm) =>
        GetPlayer(consumer)?.Play(bgm, EnsembleMode.IgnoreOrReplaceInCategory);

    public static AudioSequencer? PlayAsSoundEffect(this IAudioConsumer consumer, IPlayList se) =>
        GetPlayer(consumer)?.Play(se, EnsembleMode.Replace);

    /// <summary>Stops everything else of the play list's category first.</summary>
    public static AudioSequencer? PlayExclusive(this IAudioConsumer consumer, IPlayList? playList)
    {
        if (playList is not null)
        {
            consumer.Stop(playList.Category);
        }

        return consumer.Play(playList);
    }

    /// <summary>Ends when the category is silent.</summary>
    public static Task FadeOut(this IAudioConsumer consumer, AudioCategory category, TimeSpan? fadeDuration = null) =>
        GetPlayer(consumer)?.FadeOut(category, fadeDuration ?? TimeSpan.FromSeconds(FadeSeconds)) ?? Task.CompletedTask;

    public static void Stop(this IAudioConsumer consumer, AudioCategory category) => GetPlayer(consumer)?.Stop(category);

    public static void StopAll(this IAudioConsumer consumer) => GetPlayer(consumer)?.StopAll();

    /// <summary>The music that plays now, if any.</summary>
    public static IPlayList? GetCurrentBgm(this IAudioConsumer consumer) => GetPlayer(consumer)?.AudioSequencers
        .Select(static sequencer => sequencer.PlayList)
        .FirstOrDefault(static playList => playList.Category == AudioCategories.Bgm);

    private static AudioPlayer? GetPlayer(IAudioConsumer consumer) => consumer.GetDataBagValue<AudioPlayer>();
}
