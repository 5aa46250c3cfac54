namespace TaskNavigation.Navigation;

/// <summary>A page that is told when it is complete and when it was left.</summary>
public interface IPageModel
{
    void InitializePage();

    void TerminatePage();
}
