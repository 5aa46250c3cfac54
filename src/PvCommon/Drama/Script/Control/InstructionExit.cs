using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Ends the scene as soon as the steps that run already have ended.</summary>
public sealed record InstructionExit : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.IsExitRequested = true;
        return Task.CompletedTask;
    }
}
