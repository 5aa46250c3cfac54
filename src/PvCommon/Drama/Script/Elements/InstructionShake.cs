/*
 * Shakes the position of a named element, as an InstructionEffect with a Shake does, but the
 * duration has to be given. A missing element throws.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Shakes an element.</summary>
public sealed record InstructionShake(string Name, double Distance, int Duration) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        context.RequireElement<Element>(Name).Position.ShakeAsync(Distance, Duration, DramaPlayer.FrameMilliseconds, ct);
}
