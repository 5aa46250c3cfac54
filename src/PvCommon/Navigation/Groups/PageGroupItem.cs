using TaskNavigation.Navigation;

namespace TaskNavigation.GroupNavigation;

/// <summary>A group of pages that the program can show: how to make its model, and the navigator that runs its pages.</summary>
public abstract class PageGroupItem(string key)
{
    public string Key { get; } = key;

    /// <summary>Whether entering the group forgets all groups before it.</summary>
    public bool HasNoHistory { get; private set; }

    /// <summary>Whether the player never comes back to this group.</summary>
    public bool SkipsHistory { get; private set; }

    /// <summary>Where the item was added.</summary>
    public PageGroupNavigator? Navigator { get; internal set; }

    public abstract Type ViewModelType { get; }

    /// <summary>An item that is called like its navigator's class.</summary>
    public static PageGroupItem<TViewModel, TNavigator> Item<TViewModel, TNavigator>(
        Func<TViewModel> createViewModel, Func<TViewModel, TNavigator> createNavigator)
        where TNavigator : IPageNavigatorBase => Item(typeof(TNavigator).Name, createViewModel, createNavigator);

    public static PageGroupItem<TViewModel, TNavigator> Item<TViewModel, TNavigator>(
        string key, Func<TViewModel> createViewModel, Func<TViewModel, TNavigator> createNavigator)
        where TNavigator : IPageNavigatorBase => new(key, createViewModel, createNavigator);

    public PageGroupItem WithoutHistory()
    {
        HasNoHistory = true;
        return this;
    }

    public PageGroupItem SkipHistory()
    {
        SkipsHistory = true;
        return this;
    }

    public abstract object? CreateViewModel();

    public abstract IPageNavigatorBase CreateNavigator(object? viewModel);
}
