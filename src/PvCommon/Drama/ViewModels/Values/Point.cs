using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A place in a scene: x grows to the right, y downwards. Changed in place, it moves whoever shows it.</summary>
public sealed partial class Point : BindableBase
{
    public Point()
    {
    }

    public Point(double x, double y) => (X, Y) = (x, y);

    public static Point Zero => new();

    [BindableProperty] public partial double X { get; set; }

    [BindableProperty] public partial double Y { get; set; }
}
