/*
 * Fades out the sound sequencers that play a given track and ends when all these fades have.
 */
using Pelvane.Drama.Player;
using PvCommon.Audio;

namespace Pelvane.Drama;

/// <summary>Stops a sound or a voice.</summary>
public sealed record InstructionStopSound(string Audio, int FadeDuration = 0) : Instruction
{
    /// <summary>
    /// A match fades the whole sequencer, other tracks of its playlist included. Without a match
    /// the list is empty and the step ends at once.
    /// </summary>
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        Task.WhenAll(player.AudioPlayer.AudioSequencers
            .Where(sequencer => sequencer.PlayList.Category == AudioCategories.SoundEffect && sequencer.PlayList.Tracks.Any(track => track.Name == Audio))
            .Select(sequencer => sequencer.FadeOut(TimeSpan.FromMilliseconds(FadeDuration)))
            .ToList());
}
