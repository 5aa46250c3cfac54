/*
 * Fades the root element; the background belongs to the scene instead and keeps its look. A
 * Duration of 0 sets the opacity at once.
 */
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Fades everything but the background.</summary>
public sealed record InstructionFadeDisplay(double Opacity, int Duration) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var root = context.Root;
        return ChangeAsync(
            Duration, () => player.AnimationProvider.Fade(root, Opacity, Duration, ct), () => root.Opacity = Opacity, ct);
    }
}
