using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Fades everything but the background.</summary>
public sealed record InstructionFadeDisplay(double Opacity, int Duration) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        context.Root.Fade(Opacity, Duration, ct);
}
