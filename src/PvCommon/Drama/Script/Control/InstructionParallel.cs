using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Starts all steps in their order and ends with the last, or with the first.</summary>
public sealed record InstructionParallel(params IReadOnlyList<Instruction> Instructions) : Instruction
{
    public ParallelMode Mode { get; init; } = ParallelMode.All;

    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        Mode == ParallelMode.All || Instructions.Count == 0
            ? Task.WhenAll(Instructions.Select(instruction => player.RunAsync(instruction, context, ct)).ToList())
            : player.RaceAsync(race => Instructions.Select(instruction => player.RunAsync(instruction, context, race)), ct);
}
