/*
 * Creates the view model for an element type and registers it by name with the context, so that
 * later steps can find it.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Adds an element to a panel, or to the stage itself. An unknown type adds nothing.</summary>
public sealed record InstructionElementAddition(ElementType ElementType, string Name, string? ParentName = null) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        // A named parent must exist already and be a Panel, or this throws.
        var parent = ParentName is null ? context.Root : context.RequireElement<Panel>(ParentName);
        // The switch is there for its calls, not its value. Names are unique across the scene,
        // whatever the parent: adding one that is still in use throws.
        _ = ElementType switch
        {
            ElementType.Panel => context.AddElement<Panel>(parent, Name),
            ElementType.Actor => context.AddElement<Image>(parent, Name),
            ElementType.Dialog => context.AddElement<Message>(parent, Name),
            _ => (Element?)null,
        };
        return Task.CompletedTask;
    }
}
