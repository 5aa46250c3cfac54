using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Starts a step and goes on without it, also when it fails.</summary>
public sealed record InstructionAsync(Instruction Instruction) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        _ = player.LogFailureAsync(player.RunAsync(Instruction, context, ct));
        return Task.CompletedTask;
    }
}
