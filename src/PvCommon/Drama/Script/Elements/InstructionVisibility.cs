/*
 * Sets the visibility flag and completes at once. A hidden element stays in its panel and in the
 * context, so later steps still find it by name.
 */
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Shows or hides an element.</summary>
public sealed record InstructionVisibility(string Name, bool IsVisible) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.RequireElement<Element>(Name).IsVisible = IsVisible;
        return Task.CompletedTask;
    }
}
