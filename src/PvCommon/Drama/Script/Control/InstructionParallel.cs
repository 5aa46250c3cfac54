using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Starts all steps in their order and ends with the last.</summary>
public sealed record InstructionParallel(params IReadOnlyList<Instruction> Instructions) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        Task.WhenAll(Instructions.Select(instruction => player.RunAsync(instruction, context, ct)).ToList());
}
