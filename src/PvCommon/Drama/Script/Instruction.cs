using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>One step of a story scene. Durations are in milliseconds, and 0 means at once.</summary>
public abstract record Instruction
{
    /// <summary>Ends when the next step may come.</summary>
    protected internal abstract Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct);

    /// <summary>Animates unless the duration is 0, then sets the exact goal. A cancelled change stays where it is.</summary>
    protected internal static async Task ChangeAsync(int duration, Func<Task> animate, Action finish, CancellationToken ct)
    {
        if (duration != 0)
        {
            await animate();
            ct.ThrowIfCancellationRequested();
        }

        finish();
    }
}
