using TaskNavigation.Navigation;

namespace TaskNavigation.GroupNavigation;

public sealed class PageGroupItem<TViewModel, TNavigator>(
    string key, Func<TViewModel> createViewModel, Func<TViewModel, TNavigator> createNavigator) : PageGroupItem(key)
    where TNavigator : IPageNavigatorBase
{
    public override Type ViewModelType => typeof(TViewModel);

    public override object? CreateViewModel() => createViewModel();

    public override IPageNavigatorBase CreateNavigator(object? viewModel) => createNavigator((TViewModel)viewModel!);
}
