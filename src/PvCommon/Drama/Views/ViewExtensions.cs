using System.Numerics;
using Pelvane.Drama.ViewModels;
using Quarn;
using Color = Pelvane.Drama.ViewModels.Color;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Keeps elements of the interface in step with the values of a scene.</summary>
internal static class ViewExtensions
{
    public static Binding Bind(this RectTransform transform, Point point) =>
        new(point, null, () => transform.AnchoredPosition = new Vector2((float)point.X, -(float)point.Y));

    public static Binding Bind(this RectTransform transform, Size size) =>
        new(size, null, () => transform.SizeDelta = new Vector2((float)size.Width, (float)size.Height));

    public static Binding Bind(this RectTransform transform, Scale scale) =>
        new(scale, null, () => transform.LocalScale = new Vector3((float)scale.ScaleX, (float)scale.ScaleY, 1));

    /// <summary>Multiplies a graphic's own colours, so that white shows it as it was drawn.</summary>
    public static Binding Bind(this Graphic graphic, Color color) => new(color, null, () =>
    {
        if (graphic.Exists())
        {
            graphic.CrossFadeColor(color.ToQuarnColor(), 0);
        }
    });

    private static global::Quarn.Color ToQuarnColor(this Color color) =>
        new(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);
}
