using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Gives a text another window; none leaves the one that it has.</summary>
public sealed record InstructionDialogBackgroundImage(string Name, string? Image) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        if (Image is not null)
        {
            context.RequireElement<Message>(Name).Background.Image = Image;
        }

        return Task.CompletedTask;
    }
}
