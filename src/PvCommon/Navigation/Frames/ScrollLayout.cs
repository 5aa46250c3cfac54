using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>
/// A view that wants to be as high as its content, but gives way when there is less room. Content that can't shrink that far
/// scrolls.
/// </summary>
/// <param name="content">The view's only child.</param>
/// <param name="leastHeight">What the view always takes.</param>
/// <param name="remembersHeight">Whether the view stays as high as its content ever was, so that nothing jumps when rows go.</param>
internal sealed class ScrollLayout(RectTransform content, float leastHeight, bool remembersHeight) : QuarnBehaviour, ILayoutElement, ILayoutController
{
    private float _tallest;

    /// <summary>Whether little content gets a view that is lower than the least height.</summary>
    public bool IsTight { get; set; }

    public LayoutSize GetLayoutSize(Axis axis)
    {
        if (axis == Axis.Horizontal)
        {
            return default;
        }

        var height = LayoutSize.GetPreferred(content, axis);
        var least = IsTight ? MathF.Min(leastHeight, height) : leastHeight;
        height = MathF.Max(least, height);
        _tallest = MathF.Max(height, _tallest);
        return new LayoutSize(least, remembersHeight ? _tallest : height, 1);
    }

    public void Arrange(Axis axis)
    {
        if (axis == Axis.Vertical)
        {
            content.SetSize(axis, MathF.Max(RectTransform.Height, LayoutSize.GetMinimum(content, axis)));
        }
    }
}
