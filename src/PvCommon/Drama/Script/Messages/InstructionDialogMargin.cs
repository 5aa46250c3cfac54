using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Sets the room between a text and the edges of its window.</summary>
public sealed record InstructionDialogMargin(string Name, int Left, int Top, int Right, int Bottom) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.RequireElement<Message>(Name).Margin = new Thickness(Left, Top, Right, Bottom);
        return Task.CompletedTask;
    }
}
