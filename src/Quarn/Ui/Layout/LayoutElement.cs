/*
 * Supplies fixed sizes to LayoutSize, which puts them before the wishes of the element's other
 * components, and tells LayoutGroup through IgnoreLayout to pass the element over. A real change
 * marks the parent for layout.
 */
namespace Quarn;

/// <summary>Sizes set by hand; they overrule what the element's other components wish.</summary>
public sealed class LayoutElement : QuarnBehaviour, ILayoutElement
{
    private bool _ignoreLayout;
    private LayoutSize _width;
    private LayoutSize _height;

    /// <summary>Whether the surrounding layout leaves this element alone.</summary>
    public bool IgnoreLayout
    {
        get => _ignoreLayout;
        set => Change(ref _ignoreLayout, value);
    }

    public LayoutSize Width
    {
        get => _width;
        set => Change(ref _width, value);
    }

    public LayoutSize Height
    {
        get => _height;
        set => Change(ref _height, value);
    }

    /// <summary>
    /// A part left null lets the wish of another component through.
    /// </summary>
    public LayoutSize GetLayoutSize(Axis axis) => axis == Axis.Horizontal ? _width : _height;

    protected override void OnEnable() => Mark();

    private void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Mark();
        }
    }

    /// <summary>
    /// The parent is marked, not this element, because the parent's group is what measures and
    /// places it.
    /// </summary>
    private void Mark()
    {
        if (IsAwake && Transform.Parent is RectTransform parent)
        {
            Object.World.Layout.Mark(parent);
        }
    }
}
