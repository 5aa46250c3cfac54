using System.Numerics;

namespace Quarn;

/// <summary>
/// Shows a part of its content, which the player moves by dragging, with the wheel or with bars. Its content goes on
/// moving when it is let go, and springs back when it is pulled beyond its ends. The content's parent is the view.
/// </summary>
public class ScrollView : QuarnBehaviour, IDragPressHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    private const float SpringPerSecond = 14;
    private const float GlidePerSecond = 16;
    private const float ThrowPerSecond = 12;
    private const float RestingSpeed = 5;

    private RectTransform? _content;
    private Vector2 _press;
    private Vector2 _dragStart;
    private Vector2 _dragged;
    private bool _isDragging;
    private Vector2 _glide;
    private (Vector2 Position, Vector2 Content, Vector2 View) _announced;
    private bool _isShowingBars;

    /// <summary>Raised with the normalized position after every scroll step and every change of the content's size.</summary>
    public event Action<Vector2>? Scrolled;

    public RectTransform? Content
    {
        get => _content;
        set
        {
            if (_content is not null)
            {
                _content.Resized -= UpdateBars;
            }

            _content = value;
            if (_content is not null)
            {
                _content.Resized += UpdateBars;
            }
        }
    }

    public RectTransform? Viewport => _content?.Parent as RectTransform;

    /// <summary>Whether the player may scroll sideways.</summary>
    public bool Horizontal { get; set; }

    /// <summary>Whether the player may scroll up and down.</summary>
    public bool Vertical { get; set; } = true;

    /// <summary>Whether the content goes on moving when it is let go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>How much of its speed is left after a second.</summary>
    public float DecelerationRate { get; set; } = 0.1f;

    /// <summary>Units for each notch of the wheel.</summary>
    public float ScrollSensitivity { get; set; } = 80;

    /// <summary>Whether bars disappear while everything can be seen.</summary>
    public bool HidesUnneededBars { get; set; } = true;

    public Scrollbar? HorizontalScrollbar { get; set; }

    public Scrollbar? VerticalScrollbar { get; set; }

    /// <summary>Units per second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>From (0, 0), left and bottom, to (1, 1), right and top; beyond that while the content is pulled past its ends.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            if (_content is null || Viewport is not { } view)
            {
                return new Vector2(0, 1);
            }

            var room = GetRoom(view);
            var (left, top) = GetOverhang(view);
            return new Vector2(room.X > 0 ? left / room.X : 0, room.Y > 0 ? 1 - top / room.Y : 1);
        }

        set
        {
            if (_content is null || Viewport is not { } view)
            {
                return;
            }

            var room = Vector2.Max(GetRoom(view), Vector2.Zero);
            var (left, top) = GetOverhang(view);
            _content.AnchoredPosition += new Vector2(left - room.X * value.X, room.Y * (1 - value.Y) - top);
            _glide = Vector2.Zero;
            Velocity = Vector2.Zero;
            UpdateBars();
        }
    }

    public float HorizontalNormalizedPosition
    {
        get => NormalizedPosition.X;
        set => NormalizedPosition = NormalizedPosition with { X = value };
    }

    public float VerticalNormalizedPosition
    {
        get => NormalizedPosition.Y;
        set => NormalizedPosition = NormalizedPosition with { Y = value };
    }

    public void StopMovement()
    {
        Velocity = Vector2.Zero;
        _glide = Vector2.Zero;
    }

    /// <summary>Moves the content without disturbing a drag or a throw, to make up for a change of size before what is seen.</summary>
    public void Shift(Vector2 way)
    {
        _content?.AnchoredPosition += way;
        _dragStart += way;
        _dragged += way;
    }

    /// <summary>Moves the content just far enough to show one of its elements.</summary>
    public void Reveal(RectTransform element, float margin = 16)
    {
        if (Viewport is { } view)
        {
            var seen = view.WorldBounds;
            var wanted = element.WorldBounds;
            StopMovement();
            Glide(new Vector2(
                GetDistance(wanted.X - margin, wanted.Right + margin, seen.X, seen.Right),
                GetDistance(wanted.Y - margin, wanted.Top + margin, seen.Y, seen.Top)));
        }

        static float GetDistance(float low, float high, float seenLow, float seenHigh) =>
            high > seenHigh ? seenHigh - high : low < seenLow ? seenLow - low : 0;
    }

    /// <summary>Scrolls a step up or down for a key; false when there is nothing more in that direction.</summary>
    internal bool ScrollByKey(bool isUp)
    {
        const float Step = 160;
        if (!Vertical || _content is null || Viewport is not { } view || GetRoom(view).Y <= 0
            || (isUp ? VerticalNormalizedPosition >= 0.999f : VerticalNormalizedPosition <= 0.001f))
        {
            return false;
        }

        Velocity = Vector2.Zero;
        OnSteered();
        Glide(new Vector2(0, isUp ? -Step : Step));
        return true;
    }

    /// <summary>The part of a way along which the player may scroll.</summary>
    internal Vector2 Permit(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    public void OnDragPress(PointerEvent e) => StopMovement();

    public void OnBeginDrag(PointerEvent e)
    {
        if (e.Button == PointerButtons.Primary && _content is not null)
        {
            _isDragging = true;
            OnSteered();

            // A drag begins after the pointer has moved a little. The content must not jump by that distance.
            var way = Permit(e.Position - e.PressPosition);
            _press = e.PressPosition + way * MathF.Min(1, Object.World.Events.DragThreshold / MathF.Max(1, way.Length()));
            _dragStart = _dragged = _content.AnchoredPosition;
        }
    }

    public void OnDrag(PointerEvent e)
    {
        if (!_isDragging || e.Button != PointerButtons.Primary || _content is null || Viewport is not { } view)
        {
            return;
        }

        _content.AnchoredPosition = _dragStart + Permit(e.Position - _press);

        // Beyond the ends the content follows less and less.
        var back = GetWayBack(view);
        _content.AnchoredPosition += new Vector2(Yield(back.X, view.Width), Yield(back.Y, view.Height));

        static float Yield(float back, float size) => back - back * size / (size + 2 * MathF.Abs(back) + 1);
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (e.Button == PointerButtons.Primary)
        {
            _isDragging = false;
        }
    }

    public void OnScroll(PointerEvent e)
    {
        Velocity = Vector2.Zero;
        OnSteered();
        var way = -e.Scroll * ScrollSensitivity;
        Glide(Vertical ? new Vector2(0, way) : new Vector2(-way, 0));
    }

    /// <summary>The player begins to scroll: by a drag, with the wheel or with a key.</summary>
    protected virtual void OnSteered()
    {
    }

    protected override void Start()
    {
        if (VerticalScrollbar is { } vertical)
        {
            vertical.ValueChanged += value => OnBarMoved(new Vector2(NormalizedPosition.X, value));
        }

        if (HorizontalScrollbar is { } horizontal)
        {
            horizontal.ValueChanged += value => OnBarMoved(new Vector2(value, NormalizedPosition.Y));
        }

        UpdateBars();
    }

    protected override void OnDisable()
    {
        _isDragging = false;
        StopMovement();
    }

    protected override void OnDestroy() => Content = null;

    protected override void LateUpdate()
    {
        if (_content is null || Viewport is not { } view)
        {
            return;
        }

        if (_isDragging)
        {
            // The wheel and keys scroll on meanwhile. Left for later, it would pull the list away when it is let go.
            Shift(TakeGlide());

            // Averaged over some frames, because on a slow machine the pointer moves in a few large steps. After a rest, it
            // throws nothing.
            var speed = (_content.AnchoredPosition - _dragged) / Time.UnscaledDeltaTime;
            _dragged = _content.AnchoredPosition;
            Velocity = Vector2.Lerp(Velocity, speed, Approach(ThrowPerSecond));
        }
        else
        {
            Move(view);
        }

        var state = (_content.AnchoredPosition, _content.Size, view.Size);
        if (state != _announced)
        {
            _announced = state;
            UpdateBars();
            Scrolled.Raise(NormalizedPosition, this);
        }
    }

    private void Move(RectTransform view)
    {
        var way = TakeGlide();
        var back = GetWayBack(view);
        if (Velocity != Vector2.Zero)
        {
            var slowing = new Vector2(back.X == 0 ? DecelerationRate : 1e-9f, back.Y == 0 ? DecelerationRate : 1e-9f);
            Velocity = Inertia
                ? Velocity * new Vector2(MathF.Pow(slowing.X, Time.UnscaledDeltaTime), MathF.Pow(slowing.Y, Time.UnscaledDeltaTime))
                : Vector2.Zero;
            Velocity = Velocity.LengthSquared() < RestingSpeed * RestingSpeed ? Vector2.Zero : Velocity;
            way += Velocity * Time.UnscaledDeltaTime;
        }

        way += back.LengthSquared() < 0.25f ? back : back * Approach(SpringPerSecond);
        if (way != Vector2.Zero)
        {
            _content!.AnchoredPosition += way;
        }
    }

    /// <summary>This frame's part of the way that the wheel or a key has asked for.</summary>
    private Vector2 TakeGlide()
    {
        var way = _glide.LengthSquared() < 0.25f ? _glide : _glide * Approach(GlidePerSecond);
        _glide -= way;
        return way;
    }

    private static float Approach(float perSecond) => 1 - MathF.Exp(-perSecond * Time.UnscaledDeltaTime);

    /// <summary>Moves softly, but not beyond the ends.</summary>
    private void Glide(Vector2 way)
    {
        if (_content is null || Viewport is not { } view)
        {
            return;
        }

        _glide += Permit(way);
        var place = _content.AnchoredPosition;
        _content.AnchoredPosition = place + _glide;
        _glide += GetWayBack(view);
        _content.AnchoredPosition = place;
    }

    /// <summary>How much larger the content is than the view.</summary>
    private Vector2 GetRoom(RectTransform view) => GetBounds().Size - view.Size;

    /// <summary>How much of the content is hidden beyond the left and the upper edge.</summary>
    private (float Left, float Top) GetOverhang(RectTransform view)
    {
        var bounds = GetBounds();
        return (view.Rect.X - bounds.X, bounds.Top - view.Rect.Top);
    }

    /// <summary>The content in the view's own coordinates.</summary>
    private Rect GetBounds()
    {
        var rect = _content!.Rect;
        var scale = new Vector2(_content.LocalScale.X, _content.LocalScale.Y);
        var place = new Vector2(_content.LocalPosition.X, _content.LocalPosition.Y);
        return Rect.FromCorners(place + rect.Min * scale, place + (rect.Min + rect.Size) * scale);
    }

    /// <summary>From a place beyond the ends back to the nearest allowed one.</summary>
    private Vector2 GetWayBack(RectTransform view)
    {
        var room = GetRoom(view);
        var (left, top) = GetOverhang(view);
        return Permit(new Vector2(
            left - Math.Clamp(left, 0, MathF.Max(0, room.X)),
            Math.Clamp(top, 0, MathF.Max(0, room.Y)) - top));
    }

    private void UpdateBars()
    {
        if (_content is null || Viewport is not { } view)
        {
            return;
        }

        _isShowingBars = true;
        var seen = view.Size / Vector2.Max(GetBounds().Size, Vector2.One);
        Show(HorizontalScrollbar, seen.X, NormalizedPosition.X);
        Show(VerticalScrollbar, seen.Y, NormalizedPosition.Y);
        _isShowingBars = false;

        void Show(Scrollbar? bar, float size, float value)
        {
            if (bar.Exists())
            {
                bar.Size = size;
                bar.Value = value;
                bar.Object.ActiveSelf = !HidesUnneededBars || size < 0.999f;
            }
        }
    }

    private void OnBarMoved(Vector2 position)
    {
        if (!_isShowingBars)
        {
            NormalizedPosition = position;
        }
    }
}
