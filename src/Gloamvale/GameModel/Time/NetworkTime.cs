using System.Diagnostics;

namespace Pelvane.Gloamvale.Game;

/// <summary>The time that a server told, and how much has passed since.</summary>
internal sealed record NetworkTime(DateTimeOffset Told, TimeProvider Clock)
{
    private readonly long _start = Stopwatch.GetTimestamp();
    private readonly DateTimeOffset _deviceStart = Clock.GetUtcNow();

    public DateTimeOffset Now => Told + Stopwatch.GetElapsedTime(_start);

    /// <summary>Whether the device hasn't slept since, nor has somebody set its clock.</summary>
    public bool IsReliable => (Clock.GetUtcNow() - _deviceStart - Stopwatch.GetElapsedTime(_start)).Duration() < TimeSpan.FromMinutes(1);
}
