using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Brings an element to the front or to the back.</summary>
public sealed record InstructionOrder(string Name, int Order) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.RequireElement<Element>(Name).ZIndex = Order;
        return Task.CompletedTask;
    }
}
