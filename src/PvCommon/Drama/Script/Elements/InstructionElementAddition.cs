using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Adds an element to a panel, or to the stage itself.</summary>
public sealed record InstructionElementAddition(ElementType ElementType, string Name, string? ParentName = null) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        _ = ElementType switch
        {
            ElementType.Panel => context.AddElement<Panel>(Name, ParentName),
            ElementType.Actor => context.AddElement<Image>(Name, ParentName),
            _ => (Element)context.AddElement<Message>(Name, ParentName),
        };
        return Task.CompletedTask;
    }
}
