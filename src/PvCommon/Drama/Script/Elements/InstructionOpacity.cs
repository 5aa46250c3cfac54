using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Fades an element.</summary>
public sealed record InstructionOpacity(string Name, double Opacity, int Duration = 0) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var element = context.RequireElement<Element>(Name);
        return ChangeAsync(
            Duration, () => player.AnimationProvider.Fade(element, Opacity, Duration, ct), () => element.Opacity = Opacity, ct);
    }
}
