using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Shakes the whole scene, or fades everything but its background.</summary>
public sealed record InstructionDisplayEffect(Effect Effect) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        Effect.RunAsync(player, context.Scene.Position, context.Root, ct);
}
