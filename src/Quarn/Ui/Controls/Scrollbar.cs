using System.Numerics;

namespace Quarn;

/// <summary>Shows which part of something long is seen, and lets the player drag it.</summary>
public class Scrollbar : Selectable, IDragPressHandler, IDragHandler
{
    private const float SmallestHandle = 0.06f;

    private float _value;
    private float _size = 1;
    private FillDirection _direction = FillDirection.BottomToTop;
    private float _grip;

    public event Action<float>? ValueChanged;

    /// <summary>From 0, where the direction begins, to 1.</summary>
    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (value != _value)
            {
                _value = value;
                Show();
                ValueChanged.Raise(value, this);
            }
        }
    }

    /// <summary>The seen part as a share of the whole, from 0 to 1.</summary>
    public float Size
    {
        get => _size;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (value != _size)
            {
                _size = value;
                Show();
            }
        }
    }

    public FillDirection Direction
    {
        get => _direction;
        set
        {
            _direction = value;
            Show();
        }
    }

    public RectTransform? Handle { get; set; }

    private bool IsHorizontal => _direction is FillDirection.LeftToRight or FillDirection.RightToLeft;

    private bool IsReversed => _direction is FillDirection.RightToLeft or FillDirection.TopToBottom;

    private float ShownSize => MathF.Max(SmallestHandle, _size);

    public void OnDragPress(PointerEvent e)
    {
        // A press beside the handle brings its middle there.
        var place = GetPlace(e.Position);
        _grip = place >= 0 && place <= ShownSize ? place : ShownSize / 2;
        OnDrag(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (IsInteractable && e.Button == PointerButtons.Primary && ShownSize < 1)
        {
            var start = GetPlace(e.Position) + GetStart() - _grip;
            start /= 1 - ShownSize;
            Value = IsReversed ? 1 - start : start;
        }
    }

    // A press doesn't select the bar: the keys stay with the list beside it.
    public override void OnPointerDown(PointerEvent e)
    {
    }

    protected override void Awake() => Show();

    private float GetStart() => (IsReversed ? 1 - _value : _value) * (1 - ShownSize);

    /// <summary>The distance from the handle's lower or left end, as a share of the bar.</summary>
    private float GetPlace(Vector2 point)
    {
        var track = Handle?.Parent as RectTransform ?? RectTransform;
        if (track.ToLocal(point) is not { } local)
        {
            return 0;
        }

        var place = (local - track.Rect.Min) / Vector2.Max(track.Size, Vector2.One);
        return (IsHorizontal ? place.X : place.Y) - GetStart();
    }

    private void Show()
    {
        if (Handle is not null)
        {
            var start = GetStart();
            var end = start + ShownSize;
            Handle.AnchorMin = IsHorizontal ? new Vector2(start, 0) : new Vector2(0, start);
            Handle.AnchorMax = IsHorizontal ? new Vector2(end, 1) : new Vector2(1, end);
        }
    }
}
