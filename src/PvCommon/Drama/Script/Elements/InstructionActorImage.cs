using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Changes the picture of an actor, and the shape to which it is cut.</summary>
public sealed record InstructionActorImage(string Name, string? Image, string? Mask = null) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var image = context.RequireElement<Image>(Name);
        (image.Source, image.Mask) = (Image, Mask);
        return Task.CompletedTask;
    }
}
