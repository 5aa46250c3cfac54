using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Shows the bars of its scroll view only while the content moves, and lets nothing scroll that fits.</summary>
public sealed class ScrollRectBehaviour : QuarnBehaviour, IBeginDragHandler, IEndDragHandler
{
    private const float FadeSeconds = 0.2f;
    private const float RestingSpeedSquared = 10;

    private bool _dragging;
    private bool _scrolling;

    /// <summary>What white handles become.</summary>
    public Color BarColor { get; init; } = Color.FromRgb(0xB29169);

    public float VerticalNormalizedPosition => Math.Clamp(ScrollRect.VerticalNormalizedPosition, 0, 1);

    private ScrollView ScrollRect => field ??= Object.GetComponent<ScrollView>()
        ?? throw new InvalidOperationException($"{this} needs a scroll view beside it.");

    private IEnumerable<Scrollbar> Bars => ((Scrollbar?[])[ScrollRect.HorizontalScrollbar, ScrollRect.VerticalScrollbar]).OfType<Scrollbar>();

    public static bool IsScrollable(Scrollbar? bar) => VirtualizingVerticalListView.IsScrollable(bar);

    /// <summary>Fades the handle of a bar within so many seconds.</summary>
    public static void FadeScrollbar(Scrollbar scrollbar, float duration, bool fadeIn) => scrollbar.TargetGraphic?.CrossFadeAlpha(fadeIn ? 1 : 0, duration);

    /// <summary>Fades both bars within so many seconds, also one that has nothing to scroll.</summary>
    public void FadeScrollbar(float duration, bool fadeIn) => Fade(Bars, duration, fadeIn);

    /// <summary>Fades the bars that have something to scroll.</summary>
    public void FadeScrollber(bool fadeIn) => Fade(Bars.Where(IsScrollable), FadeSeconds, fadeIn);

    /// <summary>Makes a bar one that only shows the position.</summary>
    public void InitializeScrollbarSettings(Scrollbar scrollbar)
    {
        scrollbar.Transition = Transition.None;
        scrollbar.Interactable = false;
        if (scrollbar.TargetGraphic is { } handle && handle.Color == Color.White)
        {
            handle.Color = BarColor;
        }
    }

    /// <summary>Lets the view scroll only where the content doesn't fit.</summary>
    public void UpdateScrollRect()
    {
        ScrollRect.Horizontal = IsScrollable(ScrollRect.HorizontalScrollbar);
        ScrollRect.Vertical = IsScrollable(ScrollRect.VerticalScrollbar);
    }

    public void OnBeginDrag(PointerEvent e)
    {
        _dragging = _scrolling = true;
        FadeScrollber(true);
    }

    public void OnEndDrag(PointerEvent e) => _dragging = false;

    /// <summary>Goes to the start, or to another place as soon as the content has its new size.</summary>
    public void SetVerticalNormalizedPosition(float? value)
    {
        if (ScrollRect.VerticalScrollbar is not { } bar)
        {
            return;
        }

        if (value is not { } position)
        {
            ScrollRect.VerticalNormalizedPosition = 1;
            return;
        }

        bar.ValueChanged += Place;

        void Place(float _)
        {
            bar.ValueChanged -= Place;
            ScrollRect.VerticalNormalizedPosition = position;
        }
    }

    protected override void Start()
    {
        foreach (var bar in Bars)
        {
            InitializeScrollbarSettings(bar);
        }

        ScrollRect.NormalizedPosition = new(0, 1);
        ScrollRect.Scrolled += _ => UpdateScrollRect();
        UpdateScrollRect();
        FadeScrollbar(0, false);
    }

    protected override void Update()
    {
        if (_scrolling && !_dragging && ScrollRect.Velocity.LengthSquared() < RestingSpeedSquared)
        {
            _scrolling = false;
            FadeScrollber(false);
        }
    }

    private static void Fade(IEnumerable<Scrollbar> bars, float seconds, bool fadeIn)
    {
        foreach (var bar in bars)
        {
            FadeScrollbar(bar, seconds, fadeIn);
        }
    }
}
