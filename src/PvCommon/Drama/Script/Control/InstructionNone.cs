/*
 * Completes at once without touching the scene, so it can fill in for an omitted step.
 */
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Does nothing.</summary>
public sealed record InstructionNone : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        Task.CompletedTask;
}
