using System.Collections;
using System.Reactive.Subjects;
using GeneratedCommon.Common;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Loads more of a list when the player pulls it beyond its start.</summary>
public sealed class SwipeRefreshRangeControl : CommonView
{
    private static readonly RangeChecker AtRest = new(Top: 1.0005f, Bottom: -0.0005f);

    private readonly Subject<Null?> _onRefreshing = new();
    private readonly Subject<Null?> _onRefreshed = new();
    private bool _isRefreshing;

    public required ScrollView ScrollRect { get; init; }

    /// <summary>Tells when the player lets the scroll view go.</summary>
    public required DragBehaviour DragBehaviour { get; init; }

    public Orientation Orientation { get; init; } = Orientation.Vertical;

    /// <summary>How far the player has to pull, in units.</summary>
    public float Threshold { get; init; } = 50;

    /// <summary>How long to wait for the content to spring back.</summary>
    public int Timeout { get; init; } = 2000;

    public Selector? ItemsPanel
    {
        get;
        set
        {
            field = value;
            UpdateItemsSource();
        }
    }

    public IRangeDataSource? ItemsSource
    {
        get;
        set
        {
            field = value;
            UpdateItemsSource();
        }
    }

    public IObservable<Null?> Refreshing => _onRefreshing;

    public IObservable<Null?> Refreshed => _onRefreshed;

    public bool IsPullup => IsPull(MathF.Max(0, ScrollValue - 1));

    public bool IsPulldown => IsPull(MathF.Max(0, -ScrollValue));

    /// <summary>Above 1 or below 0 while the content is pulled beyond an end.</summary>
    public float ScrollValue => Orientation == Orientation.Vertical ? ScrollRect.VerticalNormalizedPosition : ScrollRect.HorizontalNormalizedPosition;

    /// <summary>Ends in the first frame in which the condition holds, or with the token.</summary>
    public static Task WaitUntilAsync(Func<bool> predicate, CancellationToken token) => TaskHelper.StartCoroutine(WaitUntilIterator(predicate, token));

    /// <summary>Whether a pull is long enough that goes beyond an end by this share of the way to scroll.</summary>
    public bool IsPull(float surplus)
    {
        var (content, view) = Orientation == Orientation.Vertical
            ? (ScrollRect.Content!.Height, RectTransform.Height)
            : (ScrollRect.Content!.Width, RectTransform.Width);
        return content > view && Threshold <= (content - view) * surplus;
    }

    /// <summary>New rows would jump in while the content still springs back, so the action waits for it.</summary>
    public async Task RefreshingAsync(Action refreshAction)
    {
        OnRefreshing();
        try
        {
            using var end = CancellationTokenSource.CreateLinkedTokenSource(CancelOnDestroy);
            await Task.WhenAny(WaitUntilAsync(() => AtRest.Contains(ScrollValue), end.Token), TaskHelper.Delay(Timeout, end.Token));
            end.Cancel();
            refreshAction();
        }
        finally
        {
            OnRefreshed();
        }
    }

    /// <summary>Shows the source's items in the panel, if there are both.</summary>
    public void UpdateItemsSource()
    {
        if (ItemsPanel is not null && ItemsSource is not null)
        {
            ItemsPanel.DataContext = ItemsSource.Items;
        }
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        DragBehaviour.OnEndDrag.Subscribe(_ =>
        {
            if (!_isRefreshing && IsPullup && ItemsSource is { IsFrontEnd: false } source)
            {
                FireAndForget(RefreshingAsync(source.MoveFront));
            }
        }).AddTo(Disposables);
    }

    private static IEnumerator WaitUntilIterator(Func<bool> predicate, CancellationToken ct)
    {
        while (!ct.IsCancellationRequested && !predicate())
        {
            yield return null;
        }
    }

    private void OnRefreshing()
    {
        _isRefreshing = true;
        _onRefreshing.OnNext();
    }

    private void OnRefreshed()
    {
        _isRefreshing = false;
        _onRefreshed.OnNext();
    }

    private readonly record struct RangeChecker(float Top, float Bottom)
    {
        public bool Contains(float value) => Bottom < value && value < Top;
    }
}
