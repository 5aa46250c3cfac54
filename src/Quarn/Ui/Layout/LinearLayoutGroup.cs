namespace Quarn;

/// <summary>
/// Children one after the other. Each gets its preferred length, or keeps the one it has; flexible ones share what is
/// left over, and all give way down to their minimum when there is too little. Across, they fill the element.
/// </summary>
public abstract class LinearLayoutGroup(Axis direction) : LayoutGroup
{
    private readonly List<(float Minimum, float Preferred, float Flexible)> _sizes = [];
    private float _spacing;
    private bool _fillsAcross = true;

    public float Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    /// <summary>Whether the children become as wide as the element (as high, in a horizontal group).</summary>
    public bool FillsAcross
    {
        get => _fillsAcross;
        set => Change(ref _fillsAcross, value);
    }

    public override LayoutSize GetLayoutSize(Axis axis)
    {
        var children = ArrangedChildren;
        var minimum = 0f;
        var preferred = 0f;
        var flexible = 0f;
        for (var i = 0; i < children.Count; i++)
        {
            var child = LayoutSize.Resolve(children[i], axis);
            flexible = MathF.Max(flexible, child.Flexible);
            if (axis == direction)
            {
                var gap = i == 0 ? 0 : _spacing;
                minimum += gap + child.Minimum;
                preferred += gap + child.Preferred;
            }
            else
            {
                minimum = MathF.Max(minimum, child.Minimum);
                preferred = MathF.Max(preferred, child.Preferred);
            }
        }

        return new LayoutSize(minimum + GetPadding(axis), preferred + GetPadding(axis), flexible > 0 ? flexible : null);
    }

    protected override void ArrangeChildren(Axis axis)
    {
        var children = ArrangedChildren;
        var room = (axis == Axis.Horizontal ? RectTransform.Width : RectTransform.Height) - GetPadding(axis);
        if (axis == direction)
        {
            ArrangeAlong(children, room);
            return;
        }

        for (var i = 0; i < children.Count; i++)
        {
            var size = _fillsAcross ? room : LayoutSize.GetPreferred(children[i], axis);
            Place(children[i], axis, GetStart(axis, size), size);
        }
    }

    private void ArrangeAlong(IReadOnlyList<RectTransform> children, float room)
    {
        var minimum = 0f;
        var preferred = 0f;
        var flexible = 0f;
        _sizes.Clear();
        for (var i = 0; i < children.Count; i++)
        {
            // Asked only once: children that are groups ask their own children in turn.
            var size = LayoutSize.Resolve(children[i], direction);
            _sizes.Add(size);
            minimum += size.Minimum;
            preferred += size.Preferred;
            flexible += size.Flexible;
        }

        var gaps = _spacing * Math.Max(0, children.Count - 1);
        room -= gaps;
        var spare = MathF.Max(0, room - preferred);
        var shrink = preferred > room && preferred > minimum ? MathF.Min(1, (preferred - room) / (preferred - minimum)) : 0;
        var used = preferred - (preferred - minimum) * shrink + (flexible > 0 ? spare : 0);
        var position = GetStart(direction, used + gaps);
        for (var i = 0; i < children.Count; i++)
        {
            var size = _sizes[i];
            var length = size.Preferred - (size.Preferred - size.Minimum) * shrink;
            length += flexible > 0 ? spare * size.Flexible / flexible : 0;
            Place(children[i], direction, position, length);
            position += length + _spacing;
        }
    }
}
