using GeneratedCommon.Tasks;

namespace PvCommon.Audio;

/// <summary>Plays music and sounds, and decides what goes on beside them.</summary>
public class AudioPlayer(AudioEngine engine)
{
    public AudioEngine Engine => engine;

    /// <inheritdoc cref="AudioEngine.AudioSequencers"/>
    public IReadOnlyList<AudioSequencer> AudioSequencers => engine.AudioSequencers;

    public AudioSequencer Play(IPlayList playList, EnsembleMode mode) => Play(playList, mode, TimeSpan.Zero);

    public AudioSequencer Play(IPlayList playList, EnsembleMode mode, TimeSpan fadeDuration, float volume = 1) =>
        Play(playList, mode, fadeDuration, fadeDuration, volume);

    /// <summary>What has to go fades out; what starts or goes on fades to the given volume.</summary>
    /// <returns>What plays the list now, or what goes on in its place.</returns>
    public AudioSequencer Play(IPlayList playList, EnsembleMode mode, TimeSpan fadeInDuration, TimeSpan fadeOutDuration, float volume = 1)
    {
        var inCategory = engine.AudioSequencers.Where(other => other.PlayList.Category == playList.Category);
        var equal = engine.AudioSequencers.Where(other => other.PlayList.Equals(playList));
        var kept = mode switch
        {
            EnsembleMode.Ignore or EnsembleMode.Rewind => equal.FirstOrDefault(),
            EnsembleMode.IgnoreInCategory => inCategory.FirstOrDefault(),
            EnsembleMode.IgnoreOrReplaceInCategory or EnsembleMode.RewindInCategory => equal.LastOrDefault(),
            _ => null,
        };
        var retired = mode switch
        {
            EnsembleMode.Replace => equal,
            EnsembleMode.ReplaceInCategory => inCategory,
            EnsembleMode.IgnoreOrReplaceInCategory or EnsembleMode.RewindInCategory => inCategory.Except(equal),
            _ => [],
        };
        foreach (var sequencer in retired)
        {
            if (fadeOutDuration == TimeSpan.Zero || !sequencer.Channel.IsFadingOut)
            {
                sequencer.FadeOut(fadeOutDuration).FireAndForget();
            }
        }

        if (kept is null)
        {
            return engine.Play(playList, fadeInDuration, volume);
        }

        if (mode is EnsembleMode.Rewind or EnsembleMode.RewindInCategory)
        {
            kept.Channel.Rewind();
        }

        kept.Fade(fadeInDuration, volume).FireAndForget();
        return kept;
    }

    /// <summary>Fades out what plays in the categories of this category's name; without one, everything.</summary>
    public Task FadeOut(AudioCategory? category, TimeSpan duration) =>
        Task.WhenAll([.. engine.AudioSequencers
            .Where(sequencer => category is null || sequencer.PlayList.Category.Name == category.Name)
            .Select(sequencer => sequencer.FadeOut(duration))]);

    public Task FadeOutAll(TimeSpan duration) => FadeOut(null, duration);

    public virtual void Stop(AudioCategory category) => engine.Stop(category);

    public virtual void StopAll() => engine.StopAll();
}
