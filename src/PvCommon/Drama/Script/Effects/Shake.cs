/*
 * Shakes the position it is given and ignores the element, with DramaPlayer.FrameMilliseconds, 16,
 * as the time between moves.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Moves something to and fro around its place.</summary>
public sealed record Shake(double Distance, int Duration = 0) : Effect(Duration)
{
    protected internal override Task RunAsync(DramaPlayer player, Point position, Element element, CancellationToken ct) =>
        position.ShakeAsync(Distance, Duration, DramaPlayer.FrameMilliseconds, ct);
}
