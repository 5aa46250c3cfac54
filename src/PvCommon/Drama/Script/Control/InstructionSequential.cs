/*
 * Hands the steps to the player one at a time; one that throws or is cancelled keeps the later
 * ones from starting.
 */
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Runs one step after the other.</summary>
public sealed record InstructionSequential(params IReadOnlyList<Instruction> Instructions) : Instruction
{
    protected internal override async Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        foreach (var instruction in Instructions)
        {
            // The player raises Executing for the step, and skips it once an exit is requested.
            await player.RunAsync(instruction, context, ct);
        }
    }
}
