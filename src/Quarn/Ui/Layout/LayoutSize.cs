namespace Quarn;

/// <summary>What an element wishes along one axis; null where it has no wish.</summary>
/// <param name="Minimum">Never less than this.</param>
/// <param name="Preferred">The size that shows everything.</param>
/// <param name="Flexible">Its part of what is left over, in relation to others.</param>
public readonly record struct LayoutSize(float? Minimum = null, float? Preferred = null, float? Flexible = null)
{
    /// <summary>The preferred size, at least the minimum; without any wish, the size that the element has.</summary>
    public static float GetPreferred(RectTransform rect, Axis axis) => Resolve(rect, axis).Preferred;

    /// <summary>The size below which something would be lost.</summary>
    public static float GetMinimum(RectTransform rect, Axis axis) => Resolve(rect, axis).Minimum;

    /// <summary>The sizes to reckon with. An element without any wish keeps the size that it has.</summary>
    internal static (float Minimum, float Preferred, float Flexible) Resolve(RectTransform rect, Axis axis)
    {
        var size = Of(rect, axis);
        var preferred = size.Preferred ?? size.Minimum ?? (axis == Axis.Horizontal ? rect.Width : rect.Height);
        var minimum = size.Minimum ?? (size.Preferred is null ? preferred : 0);
        return (minimum, MathF.Max(minimum, preferred), size.Flexible ?? 0);
    }

    /// <summary>The wishes of an element's components together; a <see cref="LayoutElement"/> overrules the others.</summary>
    private static LayoutSize Of(RectTransform rect, Axis axis)
    {
        var sum = default(LayoutSize);
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is ILayoutElement element && components[i].Enabled)
            {
                var size = element.GetLayoutSize(axis);
                sum = element is LayoutElement ? size.Or(sum) : sum.Or(size);
            }
        }

        return sum;
    }

    private LayoutSize Or(LayoutSize other) =>
        new(Minimum ?? other.Minimum, Preferred ?? other.Preferred, Flexible ?? other.Flexible);
}
