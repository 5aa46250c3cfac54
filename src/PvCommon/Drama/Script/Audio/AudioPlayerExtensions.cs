using PvCommon.Audio;

namespace Pelvane.Drama;

/// <summary>Plays single tracks for story scenes.</summary>
internal static class AudioPlayerExtensions
{
    /// <summary>Plays a track. A cancelled scene takes it along; otherwise it plays on after the scene.</summary>
    /// <param name="player">Plays it.</param>
    /// <param name="audio">The name of the track.</param>
    /// <param name="category">Music replaces other music, sounds play side by side.</param>
    /// <param name="loopCount">0 for without end.</param>
    /// <param name="volume">1 for the track's own.</param>
    /// <param name="fadeDuration">In milliseconds.</param>
    /// <param name="ct">Stops it.</param>
    public static AudioSequencer Play(
        this AudioPlayer player, string audio, AudioCategory category, int loopCount, double volume, int fadeDuration, CancellationToken ct)
    {
        var loops = loopCount == 0 ? LoopCount.Infinity : new LoopCount(loopCount);
        var playList = new PlayList(category) { Name = audio, Tracks = { new Track(audio, (float)volume, default, loops) } };
        var mode = category == AudioCategories.Bgm ? EnsembleMode.IgnoreOrReplaceInCategory : EnsembleMode.None;
        var sequencer = player.Play(playList, mode, TimeSpan.FromMilliseconds(fadeDuration));
        ct.Register(sequencer.Stop);
        return sequencer;
    }
}
