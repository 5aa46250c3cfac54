using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Gives a text's window another colour; none leaves the one that it has.</summary>
public sealed record InstructionDialogBackgroundColor(string Name, Color? Color) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        if (Color is not null)
        {
            context.RequireElement<Message>(Name).Background.Color = new Color(Color);
        }

        return Task.CompletedTask;
    }
}
