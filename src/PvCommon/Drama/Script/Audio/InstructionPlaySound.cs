using Pelvane.Drama.Player;
using PvCommon.Audio;

namespace Pelvane.Drama;

/// <summary>Plays a sound, once unless it says how often. It ends with the sound.</summary>
public sealed record InstructionPlaySound(string Audio, int? LoopCount = null, double? Volume = null, int FadeDuration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        player.AudioPlayer.Play(Audio, AudioCategories.SoundEffect, LoopCount ?? 1, Volume ?? 1, FadeDuration, ct).Task;
}
