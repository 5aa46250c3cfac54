using Pelvane.Drama.Player;

namespace Pelvane.Drama;

/// <summary>Removes an element that stands on the stage itself. One in a panel goes only with the panel, whatever the parent's name.</summary>
public sealed record InstructionElementRemoves(string Name, string? ParentName = null) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.RemoveElement(Name);
        return Task.CompletedTask;
    }
}
