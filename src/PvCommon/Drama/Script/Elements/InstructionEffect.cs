/*
 * Looks up an element by name and runs any Effect on it.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Shakes or fades an element.</summary>
public sealed record InstructionEffect(string Name, Effect Effect) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        // Throws an ArgumentException when the scene has no such element.
        var element = context.RequireElement<Element>(Name);
        // The element's own position goes along, so a Shake moves this element alone.
        return Effect.RunAsync(player, element.Position, element, ct);
    }
}
