using System.Reactive.Disposables;
using SystemAsync;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigatables;
using TaskNavigation.Navigation;

namespace Pelvane.Gloamvale.Pages;

/// <summary>Covers every change of page and holds the busy mark meanwhile, so that pages need do neither.</summary>
public sealed class LoadingNavigator : IDisposable
{
    private readonly LoadingIndicator _loading;
    private readonly SerialDisposable _mark = new();
    private readonly CompositeDisposable _subscriptions;

    public LoadingNavigator(LoadingIndicator loading, PageGroupNavigator navigator)
    {
        _loading = loading;
        _subscriptions =
        [
            navigator.Cancel.Subscribe(_ => ReleaseMark()),
            navigator.Error.Subscribe(_ => ReleaseMark()),
            navigator.PageDisposing.Subscribe(_ => loading.FadeAsync(true)),
            navigator.PageNavigatedFrom.Subscribe(OnPageCreatedAsync),
            navigator.PageDataContextChanged.Subscribe(OnPageBoundAsync),
            _mark,
        ];
    }

    public void Dispose() => _subscriptions.Dispose();

    private static bool FadesInByItself(NavigationEventArgs e) => e.Page is NavigatableViewBase { HasFadeIn: true };

    private Task OnPageCreatedAsync(NavigationEventArgs e)
    {
        _mark.Disposable = _loading.Hold();
        return FadesInByItself(e) ? _loading.FadeAsync(false) : Task.CompletedTask;
    }

    private async Task OnPageBoundAsync(NavigationEventArgs e)
    {
        if (!FadesInByItself(e))
        {
            await _loading.FadeAsync(false);
        }

        ReleaseMark();
    }

    private void ReleaseMark() => _mark.Disposable = null;
}
