using Pelvane.Drama.Player;
using PvCommon;

namespace Pelvane.Drama;

/// <summary>Waits.</summary>
public sealed record InstructionWait(int Duration) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        TaskHelper.Delay(Duration, ct);
}
