/*
 * Swaps the picture path at once; null clears it, while the background's colour and opacity stay
 * as they were.
 */
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Changes the background picture.</summary>
public sealed record InstructionBackgroundImage(string? Image) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.Scene.Background.Image = Image;
        return Task.CompletedTask;
    }
}
