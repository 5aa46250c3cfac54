namespace TaskNavigation.Behaviours;

/// <summary>Makes pages, one in place of another.</summary>
public interface IPageFactory<in TView>
{
    /// <param name="onDestroying">Runs once, before the former page goes.</param>
    Task<TPage> CreateAsync<TPage>(Func<Task> onDestroying)
        where TPage : class, TView;
}
