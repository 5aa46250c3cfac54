/*
 * Changes only the picture's opacity, through the player's animation provider, then sets the exact
 * goal; with a Duration of 0 the provider isn't called.
 */
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Fades the background picture.</summary>
public sealed record InstructionBackgroundImageOpacity(double Opacity, int Duration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var background = context.Scene.Background;
        return ChangeAsync(
            Duration, () => player.AnimationProvider.Fade(background, Opacity, Duration, ct), () => background.Opacity = Opacity, ct);
    }
}
