/*
 * Changes the opacity of the element and ignores the position. ChangeAsync gets both an animated
 * and an immediate way to the same value.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Takes something to an opacity from 0 to 1.</summary>
public sealed record Fade(double Opacity, int Duration = 0) : Effect(Duration)
{
    protected internal override Task RunAsync(DramaPlayer player, Point position, Element element, CancellationToken ct) =>
        Instruction.ChangeAsync(Duration, () => player.AnimationProvider.Fade(element, Opacity, Duration, ct), () => element.Opacity = Opacity, ct);
}
