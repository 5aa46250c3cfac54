/*
 * Takes an element to an absolute position, not by an offset from where it stands.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Moves an element.</summary>
public sealed record InstructionPosition(string Name, int X, int Y, int Duration = 0) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var element = context.RequireElement<Element>(Name);
        // Both ways to the target are lambdas, so neither touches the element until ChangeAsync
        // calls it.
        return ChangeAsync(
            Duration, () => player.AnimationProvider.MoveTo(element, X, Y, Duration, ct), () => element.Position = new Point(X, Y), ct);
    }
}
