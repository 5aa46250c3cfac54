/*
 * Wraps a Fade in an InstructionEffect and runs that directly, not through the player, so
 * Executing isn't raised a second time.
 */
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Fades an element.</summary>
public sealed record InstructionOpacity(string Name, double Opacity, int Duration = 0) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        new InstructionEffect(Name, new Fade(Opacity, Duration)).RunAsync(player, context, ct);
}
