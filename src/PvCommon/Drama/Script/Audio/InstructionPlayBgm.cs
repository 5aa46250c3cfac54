using Pelvane.Drama.Player;
using PvCommon.Audio;

namespace Pelvane.Drama;

/// <summary>Plays music, without end unless it says how often. It ends with the music.</summary>
public sealed record InstructionPlayBgm(string Audio, int? LoopCount = null, double? Volume = null, int FadeDuration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        player.AudioPlayer.Play(Audio, AudioCategories.Bgm, LoopCount ?? 0, Volume ?? 1, FadeDuration, ct).Task;
}
