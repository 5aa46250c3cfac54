using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Removes an element from the stage.</summary>
public sealed record InstructionElementRemoves(string Name) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.RemoveElement(Name);
        return Task.CompletedTask;
    }
}
