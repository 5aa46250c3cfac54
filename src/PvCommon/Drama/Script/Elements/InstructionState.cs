using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Puts an element into a state that its view knows, such as another face.</summary>
public sealed record InstructionState(string Name, string StateName, object? StateParameter = null) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        player.GoToStateAsync(context.RequireElement<Element>(Name), StateName, StateParameter, ct);
}
