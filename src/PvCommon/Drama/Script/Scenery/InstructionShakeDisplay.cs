/*
 * Shakes the scene's Position rather than any element's, and hands back the shake's own task, so
 * the step lasts as long.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Shakes the whole scene.</summary>
public sealed record InstructionShakeDisplay(double Distance, int Duration) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        context.Scene.Position.ShakeAsync(Distance, Duration, DramaPlayer.FrameMilliseconds, ct);
}
