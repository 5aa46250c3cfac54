using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Gives a text another window, another colour of the window, or both.</summary>
public sealed record InstructionDialogBackground(string Name, string? Image, Color? Color) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var background = context.RequireElement<Message>(Name).Background;
        background.Image = Image ?? background.Image;
        background.Color = Color is null ? background.Color : new Color(Color);
        return Task.CompletedTask;
    }
}
