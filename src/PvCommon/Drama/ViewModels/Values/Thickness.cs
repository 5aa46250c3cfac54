using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>Distances from the four sides, in units of the scene.</summary>
public sealed partial class Thickness : BindableBase
{
    public Thickness()
    {
    }

    public Thickness(double value)
        : this(value, value, value, value)
    {
    }

    public Thickness(double left, double top, double right, double bottom) => (Left, Top, Right, Bottom) = (left, top, right, bottom);

    public static Thickness Zero => new();

    [BindableProperty] public partial double Left { get; set; }

    [BindableProperty] public partial double Top { get; set; }

    [BindableProperty] public partial double Right { get; set; }

    [BindableProperty] public partial double Bottom { get; set; }
}
