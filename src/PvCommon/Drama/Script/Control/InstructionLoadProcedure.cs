using System.Reactive.Disposables;
using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Runs a procedure and all that follow it, then goes on here. Without a name, it is where the last choice leads.</summary>
public sealed record InstructionLoadProcedure(string? ProcedureName = null) : Instruction
{
    protected internal override async Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.PushProcedure(ProcedureName ?? context.SelectedProcedureName);

        // When this loses a race, the scene goes on at once, and the steps here may end a little later.
        using var way = Disposable.Create(context.PopProcedure);
        using var leaving = ct.Register(way.Dispose);
        await player.RunAsync(context, ct);
    }
}
