/*
 * Gives the named message a text colour of its own.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Colours a text.</summary>
public sealed record InstructionDialogTextColor(string Name, Color Color) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        // A copy, because fading a text changes its TextColor in place and would otherwise alter
        // this instruction's colour for a later run.
        context.RequireElement<Message>(Name).TextColor = new Color(Color);
        return Task.CompletedTask;
    }
}
