using Pelvane.Drama.Player;
using PvCommon.Audio;

namespace Pelvane.Drama;

/// <summary>Stops all sounds and voices.</summary>
public sealed record InstructionStopAllSounds(int FadeDuration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        player.AudioPlayer.FadeOut(AudioCategories.SoundEffect, TimeSpan.FromMilliseconds(FadeDuration));
}
