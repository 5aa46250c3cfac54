/*
 * Asks the audio player to fade out the whole music category over FadeDuration milliseconds; the
 * step lasts until that fade's task ends.
 */
using Pelvane.Drama.Player;
using PvCommon.Audio;

namespace Pelvane.Drama;

/// <summary>Stops the music.</summary>
public sealed record InstructionStopBgm(int FadeDuration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        player.AudioPlayer.FadeOut(AudioCategories.Bgm, TimeSpan.FromMilliseconds(FadeDuration));
}
