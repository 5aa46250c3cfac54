using Pelvane.Drama.ViewModels;
using PvCommon.Timeline;

namespace Pelvane.Drama.Player;

public static class ColorExtensions
{
    /// <summary>Changes the alpha of this very colour over time.</summary>
    public static Task Fade(this Color color, byte alpha, Duration duration, CancellationToken ct)
    {
        var timeline = new IntegerAnimation { From = color.A, To = alpha, Duration = duration };
        return timeline.StartAsync(() => color.A = (byte)timeline.Value, ct);
    }
}
