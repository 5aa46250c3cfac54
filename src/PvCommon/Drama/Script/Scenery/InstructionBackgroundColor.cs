/*
 * Fades the scene's background to a colour or removes the colour.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Colours the background, or lets what lies behind the scene show.</summary>
public sealed record InstructionBackgroundColor(Color? Color, int Duration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var background = context.Scene.Background;
        if (Color is not null)
        {
            // The copy ends up on the background, where it can be changed in place without
            // touching the instruction's own colour.
            var color = new Color(Color);
            return ChangeAsync(Duration, () => player.AnimationProvider.Fade(background, color, Duration, ct), () => background.Color = color, ct);
        }

        // Without a colour there is no goal to blend towards, so Duration isn't used.
        background.Color = null;
        return Task.CompletedTask;
    }
}
