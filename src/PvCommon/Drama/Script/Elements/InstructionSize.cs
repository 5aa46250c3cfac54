/*
 * Takes an element to a new width and height, either by the animation provider or by setting Size
 * outright.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Resizes an element.</summary>
public sealed record InstructionSize(string Name, int Width, int Height, int Duration = 0) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var element = context.RequireElement<Element>(Name);
        // The immediate way replaces the whole Size, so both measures must be given even when only
        // one changes.
        return ChangeAsync(
            Duration, () => player.AnimationProvider.Resize(element, Width, Height, Duration, ct), () => element.Size = new Size(Width, Height), ct);
    }
}
