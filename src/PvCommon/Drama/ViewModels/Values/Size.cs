using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A width and a height in units of the scene.</summary>
public sealed partial class Size : BindableBase
{
    public Size()
    {
    }

    public Size(double width, double height) => (Width, Height) = (width, height);

    public static Size Zero => new();

    /// <summary>Leaves the size to the view. Its parts are not numbers.</summary>
    public static Size Auto => new(double.NaN, double.NaN);

    [BindableProperty] public partial double Width { get; set; }

    [BindableProperty] public partial double Height { get; set; }
}
