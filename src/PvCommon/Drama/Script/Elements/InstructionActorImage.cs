using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Changes the picture of an actor.</summary>
public sealed record InstructionActorImage(string Name, string Image) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        context.GetElement<Image>(Name).Source = Image;
        return Task.CompletedTask;
    }
}
