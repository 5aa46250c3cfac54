/*
 * Replaces the font size of the named message; nothing here takes time, so the task returned is
 * already complete.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Changes the size of a text.</summary>
public sealed record InstructionDialogFont(string Name, double FontSize) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.RequireElement<Message>(Name).FontSize = FontSize;
        return Task.CompletedTask;
    }
}
