using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Fades the background picture.</summary>
public sealed record InstructionBackgroundImageOpacity(double Opacity, int Duration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        context.Scene.Background.Fade(Opacity, Duration, ct);
}
