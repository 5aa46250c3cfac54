using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Colours the background, or lets what lies behind the scene show.</summary>
public sealed record InstructionBackgroundColor(Color? Color, int Duration = 0) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        if (Color is not null)
        {
            return context.Scene.Background.Fade(Color, Duration, ct);
        }

        context.Scene.Background.Color = null;
        return Task.CompletedTask;
    }
}
