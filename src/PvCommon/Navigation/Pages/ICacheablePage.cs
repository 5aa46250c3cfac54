namespace TaskNavigation.Behaviours;

/// <summary>A page that waits out of sight until it is shown again, instead of being destroyed.</summary>
public interface ICacheablePage
{
    void OnCaching();

    void OnCached();

    void OnRecycled();
}
