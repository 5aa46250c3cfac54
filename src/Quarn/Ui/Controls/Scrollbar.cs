using System.Numerics;

namespace Quarn;

/// <summary>An upright bar that shows which part of something long is seen, and lets the player drag it.</summary>
public class Scrollbar : Selectable, IDragPressHandler, IDragHandler
{
    private const float SmallestHandle = 0.06f;

    private float _value;
    private float _size = 1;
    private float _grip;

    public event Action<float>? ValueChanged;

    /// <summary>From 0 at the bottom to 1 at the top.</summary>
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

    public RectTransform? Handle { get; set; }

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
            Value = (GetPlace(e.Position) + GetStart() - _grip) / (1 - ShownSize);
        }
    }

    // A press doesn't select the bar: the keys stay with the list beside it.
    public override void OnPointerDown(PointerEvent e)
    {
    }

    protected override void Awake() => Show();

    private float GetStart() => _value * (1 - ShownSize);

    /// <summary>The distance from the handle's lower end, as a share of the bar.</summary>
    private float GetPlace(Vector2 point)
    {
        var track = Handle?.Parent as RectTransform ?? RectTransform;
        if (track.ToLocal(point) is not { } local)
        {
            return 0;
        }

        var place = (local - track.Rect.Min) / Vector2.Max(track.Size, Vector2.One);
        return place.Y - GetStart();
    }

    private void Show()
    {
        if (Handle is not null)
        {
            var start = GetStart();
            var end = start + ShownSize;
            Handle.AnchorMin = new Vector2(0, start);
            Handle.AnchorMax = new Vector2(1, end);
        }
    }
}
