namespace TaskNavigation.GroupNavigation;

public sealed class PageGroupHistory(string key, IReadOnlyList<int> stateStack, object? viewModel) : IPageGroupHistory
{
    public string Key { get; } = key;

    public IReadOnlyList<int> StateStack { get; } = stateStack;

    public object? ViewModel { get; } = viewModel;
}
