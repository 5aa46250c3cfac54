namespace Quarn;

/// <summary>A value that the player sets by dragging, or that only shows how full something is.</summary>
public class Slider : Selectable, IDragHandler
{
    private float _maximum = 1;
    private float _value;

    /// <summary>Raised by every change, from the player or from code.</summary>
    public event Action<float>? ValueChanged;

    public float Maximum
    {
        get => _maximum;
        set
        {
            _maximum = value;
            Value = _value;
        }
    }

    /// <summary>How far a key moves the value; without one, a tenth of the range.</summary>
    public float? Step { get; set; }

    /// <summary>Kept between 0 and the maximum.</summary>
    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, MathF.Max(0, _maximum));
            var isChanged = value != _value;
            _value = value;
            Show();
            if (isChanged)
            {
                ValueChanged.Raise(value, this);
            }
        }
    }

    /// <summary>The value as a share of the range, from 0 to 1.</summary>
    public float NormalizedValue
    {
        get => _maximum > 0 ? _value / _maximum : 0;
        set => Value = _maximum * value;
    }

    /// <summary>Reaches from the left edge of its parent to the value.</summary>
    public RectTransform? Fill { get; set; }

    /// <summary>Stands at the value.</summary>
    public RectTransform? Handle { get; set; }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        OnDrag(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (e.Button != PointerButtons.Primary || !IsInteractable)
        {
            return;
        }

        var track = Handle?.Parent as RectTransform ?? RectTransform;
        if (track.Width > 0 && track.ToLocal(e.Position) is { } point)
        {
            NormalizedValue = Math.Clamp((point.X - track.Rect.X) / track.Width, 0, 1);
        }
    }

    public override void OnMove(MoveDirection direction)
    {
        if (!IsInteractable || direction is MoveDirection.Up or MoveDirection.Down)
        {
            base.OnMove(direction);
            return;
        }

        Object.World.Events.HasMoved = true;
        var step = Step ?? _maximum / 10;
        Value += direction == MoveDirection.Right ? step : -step;
    }

    protected override void Awake() => Show();

    private void Show()
    {
        if (Fill is not null)
        {
            Fill.AnchorMin = Fill.AnchorMin with { X = 0 };
            Fill.AnchorMax = Fill.AnchorMax with { X = NormalizedValue };
        }

        if (Handle is not null)
        {
            Handle.AnchorMin = Handle.AnchorMin with { X = NormalizedValue };
            Handle.AnchorMax = Handle.AnchorMax with { X = NormalizedValue };
        }
    }
}
