using System.Diagnostics;

namespace Pelvane.Gloamvale.Game;

/// <summary>The time that a server told, and how much has passed since.</summary>
internal sealed record NetworkTime(DateTimeOffset Told)
{
    private readonly long _start = Stopwatch.GetTimestamp();
    private readonly DateTime _deviceStart = DateTime.UtcNow;

    public DateTimeOffset Now => Told + Stopwatch.GetElapsedTime(_start);

    /// <summary>Whether the device hasn't slept since, nor has somebody set its clock.</summary>
    public bool IsReliable => (DateTime.UtcNow - _deviceStart - Stopwatch.GetElapsedTime(_start)).Duration() < TimeSpan.FromMinutes(1);
}
