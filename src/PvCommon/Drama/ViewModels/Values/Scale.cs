using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>How many times as wide and as high an element is shown.</summary>
public sealed partial class Scale : BindableBase
{
    /// <summary>Shrinks an element to nothing; <see cref="Identity"/> leaves it as it is.</summary>
    public Scale()
    {
    }

    public Scale(double scale)
        : this(scale, scale)
    {
    }

    public Scale(double scaleX, double scaleY) => (ScaleX, ScaleY) = (scaleX, scaleY);

    public Scale(double centerX, double centerY, double scaleX, double scaleY)
        : this(new Point(centerX, centerY), scaleX, scaleY)
    {
    }

    public Scale(Point? center, double scaleX, double scaleY)
        : this(scaleX, scaleY) => Center = center;

    public static Scale Zero => new();

    public static Scale Identity => new(1);

    /// <summary>The point that stays in place, from the element's upper left corner; null for its middle.</summary>
    [BindableProperty] public partial Point? Center { get; set; }

    [BindableProperty] public partial double ScaleX { get; set; }

    [BindableProperty] public partial double ScaleY { get; set; }
}
