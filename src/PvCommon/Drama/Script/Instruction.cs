using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>One step of a story scene. Durations are in milliseconds, and 0 means at once.</summary>
public abstract record Instruction
{
    /// <summary>Ends when the next step may come.</summary>
    protected internal abstract Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct);
}
