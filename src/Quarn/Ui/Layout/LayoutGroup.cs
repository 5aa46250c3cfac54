using System.Numerics;

namespace Quarn;

/// <summary>Places its element's children.</summary>
public abstract class LayoutGroup : QuarnBehaviour, ILayoutElement, ILayoutController
{
    private readonly List<RectTransform> _arranged = [];
    private Edges _padding;
    private Alignment _childAlignment;
    private bool _fitsWidth;
    private bool _fitsHeight;
    private float _mostHeight = float.PositiveInfinity;

    public Edges Padding
    {
        get => _padding;
        set => Change(ref _padding, value);
    }

    /// <summary>Where the children stand together when they don't fill the element.</summary>
    public Alignment ChildAlignment
    {
        get => _childAlignment;
        set => Change(ref _childAlignment, value);
    }

    /// <summary>Whether the element itself becomes as wide as its children need.</summary>
    public bool FitsWidth
    {
        get => _fitsWidth;
        set => Change(ref _fitsWidth, value);
    }

    /// <summary>Whether the element itself becomes as high as its children need.</summary>
    public bool FitsHeight
    {
        get => _fitsHeight;
        set => Change(ref _fitsHeight, value);
    }

    /// <summary>How high the element becomes at most when it fits its children. They then give way to each other.</summary>
    public float MostHeight
    {
        get => _mostHeight;
        set => Change(ref _mostHeight, value);
    }

    /// <summary>Whether the element takes no place in the layout around it while it has no children to show.</summary>
    public bool SkippedWhenEmpty { get; init; }

    /// <summary>The active children that take part in the layout.</summary>
    protected IReadOnlyList<RectTransform> ArrangedChildren
    {
        get
        {
            _arranged.Clear();
            var children = Transform.Children;
            for (var i = 0; i < children.Count; i++)
            {
                if (children[i] is RectTransform child
                    && child.Object.ActiveSelf
                    && child.Object.GetComponent<LayoutElement>() is not { IgnoreLayout: true }
                    && child.Object.GetComponent<LayoutGroup>() is not { SkippedWhenEmpty: true, ArrangedChildren.Count: 0 })
                {
                    _arranged.Add(child);
                }
            }

            return _arranged;
        }
    }

    public abstract LayoutSize GetLayoutSize(Axis axis);

    public void Arrange(Axis axis)
    {
        if (axis == Axis.Horizontal ? _fitsWidth : _fitsHeight)
        {
            var size = LayoutSize.GetPreferred(RectTransform, axis);
            RectTransform.SetSize(axis, axis == Axis.Vertical ? MathF.Min(size, _mostHeight) : size);
        }

        ArrangeChildren(axis);
    }

    /// <summary>Makes the next layout pass run this group again.</summary>
    public void MarkChanged()
    {
        if (IsAwake)
        {
            Object.World.Layout.Mark(RectTransform);
        }
    }

    protected abstract void ArrangeChildren(Axis axis);

    protected override void OnEnable() => MarkChanged();

    /// <summary>Puts a child at a distance from the left or upper edge.</summary>
    protected static void Place(RectTransform child, Axis axis, float position, float size)
    {
        if (axis == Axis.Horizontal)
        {
            child.AnchorMin = child.AnchorMin with { X = 0 };
            child.AnchorMax = child.AnchorMax with { X = 0 };
            child.SizeDelta = child.SizeDelta with { X = size };
            Move(child, child.AnchoredPosition with { X = position + size * child.Pivot.X });
        }
        else
        {
            child.AnchorMin = child.AnchorMin with { Y = 1 };
            child.AnchorMax = child.AnchorMax with { Y = 1 };
            child.SizeDelta = child.SizeDelta with { Y = size };
            Move(child, child.AnchoredPosition with { Y = -position - size * (1 - child.Pivot.Y) });
        }
    }

    /// <summary>Where children that need a certain size together begin, from the left or upper edge.</summary>
    protected float GetStart(Axis axis, float requiredSize)
    {
        var share = _childAlignment.ToShare();
        return axis == Axis.Horizontal
            ? _padding.Left + (RectTransform.Width - _padding.Horizontal - requiredSize) * share.X
            : _padding.Top + (RectTransform.Height - _padding.Vertical - requiredSize) * (1 - share.Y);
    }

    protected float GetPadding(Axis axis) => axis == Axis.Horizontal ? _padding.Horizontal : _padding.Vertical;

    protected void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkChanged();
        }
    }

    private static void Move(RectTransform child, Vector2 position)
    {
        if (child.AnchoredPosition != position)
        {
            child.AnchoredPosition = position;
        }
    }
}
