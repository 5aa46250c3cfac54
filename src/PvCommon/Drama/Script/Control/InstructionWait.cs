/*
 * Holds up the script for a number of milliseconds or without end.
 */
using Pelvane.Drama.Player;
using PvCommon;

namespace Pelvane.Drama;

/// <summary>Waits; with <see cref="Timeout.Infinite"/>, until it is cancelled.</summary>
public sealed record InstructionWait(int Duration) : Instruction
{
    protected internal override async Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        // Timeout.Infinite is -1, so -1 and 0 pass and -2 throws.
        ArgumentOutOfRangeException.ThrowIfLessThan(Duration, Timeout.Infinite);
        // Nobody completes this source, so only the token can end the endless wait.
        await (Duration == Timeout.Infinite ? new TaskCompletionSource().Task.WaitAsync(ct) : TaskHelper.Delay(Duration, ct));
        // However the delay has ended, a cancelled token must not look like a finished wait.
        ct.ThrowIfCancellationRequested();
    }
}
