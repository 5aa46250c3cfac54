using GeneratedCommon.Tasks;
using SystemAsync;
using TaskNavigation.Navigation;

namespace TaskNavigation.GroupNavigation;

/// <remarks>The page events of the running group, which waits for their handlers. While groups change, they name both.</remarks>
public sealed partial class PageGroupNavigator
{
    private readonly AsyncHandlerList<NavigationEventArgs> _pageNavigatedFrom = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _pageDataContextChanged = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _pageLoaded = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _pageNavigatingTo = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _pageDisposing = new();
    private readonly AsyncHandlerList<NavigationEventArgs> _pageDestroying = new();

    /// <summary>A new page is there, still empty.</summary>
    public IAsyncEvent<NavigationEventArgs> PageNavigatedFrom => _pageNavigatedFrom;

    /// <summary>The new page shows its data context.</summary>
    public IAsyncEvent<NavigationEventArgs> PageDataContextChanged => _pageDataContextChanged;

    /// <summary>The new page is complete.</summary>
    public IAsyncEvent<NavigationEventArgs> PageLoaded => _pageLoaded;

    /// <summary>A page is about to be left.</summary>
    public IAsyncEvent<NavigationEventArgs> PageDisposing => _pageDisposing;

    /// <summary>A page was left.</summary>
    public IAsyncEvent<NavigationEventArgs> PageNavigatingTo => _pageNavigatingTo;

    /// <summary>The next page takes the old one's place.</summary>
    public IAsyncEvent<NavigationEventArgs> PageDestroying => _pageDestroying;

    private void Forward(IPageNavigatorBase navigator)
    {
        navigator.NavigatedFrom.Subscribe(OnPageNavigatedFrom);
        navigator.DataContextChanged.Subscribe(e => _pageDataContextChanged.InvokeAsync(this, WithPreviousGroup(e)));
        navigator.Loaded.Subscribe(OnPageLoaded);
        navigator.Disposing.Subscribe(e => _pageDisposing.InvokeAsync(this, WithNextGroup(e)));
        navigator.NavigatingTo.Subscribe(OnPageNavigatingTo);
        navigator.Destroying.Subscribe(e => _pageDestroying.InvokeAsync(this, WithNextGroup(e)));
        navigator.Error.Subscribe(e => HandleError(e.Exception, e.Key).FireAndForget());
    }

    private async Task OnPageNavigatedFrom(NavigationEventArgs e)
    {
        e = WithPreviousGroup(e);
        await _pageNavigatedFrom.InvokeAsync(this, e);
        if (e.IsGroupNavigation && _current?.ViewModel is IGroupModel model)
        {
            await model.InitializeGroupAsync();
        }
    }

    private async Task OnPageLoaded(NavigationEventArgs e)
    {
        e = WithPreviousGroup(e);
        _previous = null;
        (e.Page as IPageModel)?.InitializePage();
        await _pageLoaded.InvokeAsync(this, e);
    }

    private async Task OnPageNavigatingTo(NavigationEventArgs e)
    {
        e = WithNextGroup(e);
        await _pageNavigatingTo.InvokeAsync(this, e);
        (e.Page as IPageModel)?.TerminatePage();
        if (e.IsGroupNavigation && _current?.ViewModel is IGroupModel model)
        {
            await model.TerminateGroupAsync();
        }
    }

    private NavigationEventArgs WithPreviousGroup(NavigationEventArgs e) =>
        _previous is null ? e : new NavigationEventArgs(e.Page, e.DataContext, _previous.Key, CurrentGroupKey);

    private NavigationEventArgs WithNextGroup(NavigationEventArgs e)
    {
        var next = string.IsNullOrEmpty(e.GroupKey.NewValue) ? _nextGroupKey : e.GroupKey.NewValue;
        return next is null ? e : new NavigationEventArgs(e.Page, e.DataContext, CurrentGroupKey, next);
    }
}
