using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Views.Quarn;

public static class ColorExtensions
{
    public static float ToFloat(this byte value) => value / 255f;

    public static global::Quarn.Color ToQuarnColor(this Color color) => new(color.R.ToFloat(), color.G.ToFloat(), color.B.ToFloat(), color.A.ToFloat());
}
