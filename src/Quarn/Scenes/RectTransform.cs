using System.Numerics;

namespace Quarn;

/// <summary>
/// The place and size of an interface element. Anchors are points of the parent, from (0, 0) lower left to (1, 1); the
/// element keeps its distance to them when the parent changes. Sizes are right at once, not only after a layout.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _sizeDelta;
    private Vector2 _size;

    /// <summary>Raised after the width or height changed.</summary>
    public event Action? Resized;

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Change(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Change(ref _anchorMax, value);
    }

    /// <summary>The element's own point that stands at its position and that it turns about, from (0, 0) lower left to (1, 1).</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    /// <summary>The size beyond the distance of the anchors; with both anchors in one point, the size itself.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Change(ref _sizeDelta, value);
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => new(Offset.X, Offset.Y);
        set => Offset = new Vector3(value, Offset.Z);
    }

    public Vector2 Size => _size;

    public float Width => _size.X;

    public float Height => _size.Y;

    /// <summary>The element in its own coordinates, whose origin is the pivot.</summary>
    public Rect Rect => new(-_pivot.X * _size.X, -_pivot.Y * _size.Y, _size.X, _size.Y);

    /// <summary>The smallest upright rectangle of the world around the element.</summary>
    public Rect WorldBounds
    {
        get
        {
            Span<Vector2> corners = stackalloc Vector2[4];
            GetWorldCorners(corners);
            return Rect.FromCorners(
                Vector2.Min(Vector2.Min(corners[0], corners[1]), Vector2.Min(corners[2], corners[3])),
                Vector2.Max(Vector2.Max(corners[0], corners[1]), Vector2.Max(corners[2], corners[3])));
        }
    }

    internal bool NeedsLayout { get; set; }

    protected override Vector2 Origin
    {
        get
        {
            if (Parent is not RectTransform parent)
            {
                return Vector2.Zero;
            }

            var anchor = _anchorMin + (_anchorMax - _anchorMin) * _pivot;
            return (anchor - parent._pivot) * parent._size;
        }
    }

    private Vector2 ParentSize => Parent is RectTransform parent ? parent._size : Vector2.Zero;

    /// <summary>As large as the parent, less a margin.</summary>
    public static RectTransform Fill(Edges margin = default) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = Vector2.One,
        SizeDelta = new Vector2(-margin.Horizontal, -margin.Vertical),
        AnchoredPosition = new Vector2(margin.Left - margin.Right, margin.Bottom - margin.Top) / 2,
    };

    /// <summary>Of a fixed size. One of its nine points, such as the upper left corner, lies on the same point of the parent.</summary>
    public static RectTransform At(Alignment place, float width, float height, float x = 0, float y = 0) => new()
    {
        AnchorMin = place.ToShare(),
        AnchorMax = place.ToShare(),
        Pivot = place.ToShare(),
        SizeDelta = new Vector2(width, height),
        AnchoredPosition = new Vector2(x, y),
    };

    /// <summary>Across the parent's whole width, a fixed distance below its top.</summary>
    public static RectTransform Row(float top, float height, float margin = 0) => new()
    {
        AnchorMin = new Vector2(0, 1),
        AnchorMax = Vector2.One,
        Pivot = new Vector2(0.5f, 1),
        SizeDelta = new Vector2(-2 * margin, height),
        AnchoredPosition = new Vector2(0, -top),
    };

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector2> corners)
    {
        var rect = Rect;
        var matrix = WorldMatrix;
        corners[0] = Vector2.Transform(rect.Min, matrix);
        corners[1] = Vector2.Transform(new Vector2(rect.X, rect.Top), matrix);
        corners[2] = Vector2.Transform(new Vector2(rect.Right, rect.Top), matrix);
        corners[3] = Vector2.Transform(new Vector2(rect.Right, rect.Y), matrix);
    }

    /// <summary>Sets the whole size along one axis, wherever the anchors are.</summary>
    public void SetSize(Axis axis, float size)
    {
        var anchors = (_anchorMax - _anchorMin) * ParentSize;
        SizeDelta = axis == Axis.Horizontal ? _sizeDelta with { X = size - anchors.X } : _sizeDelta with { Y = size - anchors.Y };
    }

    /// <summary>Whether a point of the world lies on the element.</summary>
    public bool Contains(Vector2 point) => ToLocal(point) is { } local && Rect.Contains(local);

    protected internal override void OnChildrenChanged()
    {
        base.OnChildrenChanged();
        Object.World.Layout.Mark(this);
    }

    protected override void OnParentChanged() => UpdateSize();

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            field = value;
            UpdateSize();
        }
    }

    private void UpdateSize()
    {
        Invalidate();
        var size = (_anchorMax - _anchorMin) * ParentSize + _sizeDelta;
        if (size == _size)
        {
            return;
        }

        _size = size;
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is RectTransform child && child._anchorMin != child._anchorMax)
            {
                child.UpdateSize();
            }
        }

        Object?.World.Layout.MarkResized(this);
        Resized.Raise(this);
    }
}
