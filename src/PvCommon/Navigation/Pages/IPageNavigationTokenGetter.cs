namespace TaskNavigation.Navigation;

/// <summary>Knows the token that ends the work of the page shown now.</summary>
public interface IPageNavigationTokenGetter
{
    CancellationToken GetPageNavigationToken();
}
