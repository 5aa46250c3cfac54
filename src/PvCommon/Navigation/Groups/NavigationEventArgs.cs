namespace TaskNavigation.Navigation;

/// <summary>What happens to a page. When the group changes too, both keys are given.</summary>
public sealed class NavigationEventArgs(object? page, object? dataContext, string? oldGroupKey, string? newGroupKey)
{
    /// <summary>A page navigator knows only where it leads, not what its own group is called.</summary>
    public NavigationEventArgs(object? page, object? dataContext, string? newGroupKey)
        : this(page, dataContext, string.IsNullOrEmpty(newGroupKey) ? null : "", string.IsNullOrEmpty(newGroupKey) ? null : newGroupKey)
    {
    }

    public object? Page { get; } = page;

    public object? DataContext { get; } = dataContext;

    public ValueChangedEventArgs<string?> GroupKey { get; } = ValueChangedEvent.Args(oldGroupKey, newGroupKey);

    public bool IsGroupNavigation => GroupKey is not (null, null);
}
