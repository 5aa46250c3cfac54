/*
 * Sets both alignments of the named message in one go and returns a completed task, so the next
 * step may come at once.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Places a text in its window.</summary>
public sealed record InstructionDialogAlignment(string Name, HorizontalAlignment HorizontalTextAlignment, VerticalAlignment VerticalTextAlignment) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        // The lookup asks for a Message, so Name has to be that of a text.
        var message = context.RequireElement<Message>(Name);
        (message.HorizontalTextAlignment, message.VerticalTextAlignment) = (HorizontalTextAlignment, VerticalTextAlignment);
        return Task.CompletedTask;
    }
}
