using System.Collections;
using System.Reactive.Subjects;
using GeneratedCommon.Common;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Loads more of a list when the player pulls it beyond its start.</summary>
public sealed class SwipeRefreshRangeControl : CommonView
{
    private const float SpringTolerance = 0.0005f;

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

    private float ScrollValue => Orientation == Orientation.Vertical ? ScrollRect.VerticalNormalizedPosition : ScrollRect.HorizontalNormalizedPosition;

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

    /// <summary>New rows would jump in while the content still springs back, so they wait for it.</summary>
    private async Task RefreshingAsync(Action refreshAction)
    {
        _isRefreshing = true;
        _onRefreshing.OnNext();
        try
        {
            using var end = CancellationTokenSource.CreateLinkedTokenSource(CancelOnDestroy);
            await Task.WhenAny(TaskHelper.StartCoroutine(WaitForRest(end.Token)), TaskHelper.Delay(Timeout, end.Token));
            end.Cancel();
            refreshAction();
        }
        finally
        {
            _isRefreshing = false;
            _onRefreshed.OnNext();
        }
    }

    private IEnumerator WaitForRest(CancellationToken ct)
    {
        while (!ct.IsCancellationRequested && ScrollValue is <= -SpringTolerance or >= 1 + SpringTolerance)
        {
            yield return null;
        }
    }

    private bool IsPull(float surplus)
    {
        var (content, view) = Orientation == Orientation.Vertical
            ? (ScrollRect.Content!.Height, RectTransform.Height)
            : (ScrollRect.Content!.Width, RectTransform.Width);
        return content > view && Threshold <= (content - view) * surplus;
    }

    private void UpdateItemsSource()
    {
        if (ItemsPanel is not null && ItemsSource is not null)
        {
            ItemsPanel.DataContext = ItemsSource.Items;
        }
    }
}
