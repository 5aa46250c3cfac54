using GeneratedCommon.Tasks;
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Starts a step and goes on without it.</summary>
public sealed record InstructionAsync(Instruction Instruction) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        player.RunAsync(Instruction, context, ct).FireAndForget();
        return Task.CompletedTask;
    }
}
