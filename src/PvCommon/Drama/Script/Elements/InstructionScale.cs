/*
 * Sets the horizontal and vertical scale of an element to given factors, which replace the current
 * ones and don't multiply them.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Makes an element look larger or smaller.</summary>
public sealed record InstructionScale(string Name, double ScaleX, double ScaleY, int Duration = 0) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        // A missing element throws here, before any animation is made.
        var element = context.RequireElement<Element>(Name);
        return ChangeAsync(
            Duration, () => player.AnimationProvider.Scale(element, ScaleX, ScaleY, Duration, ct), () => element.Scale = new Scale(ScaleX, ScaleY), ct);
    }
}
