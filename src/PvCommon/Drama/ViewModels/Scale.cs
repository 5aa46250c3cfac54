using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>How many times as wide and as high an element is shown, seen from its middle.</summary>
public sealed partial class Scale : BindableBase
{
    public Scale(double scaleX, double scaleY) => (ScaleX, ScaleY) = (scaleX, scaleY);

    public static Scale Identity => new(1, 1);

    [BindableProperty] public partial double ScaleX { get; set; }

    [BindableProperty] public partial double ScaleY { get; set; }
}
