namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The states of <see cref="HomeNavigator"/>.</summary>
public static class HomeVisualState
{
    public const int Close = 0;
    public const int Home = 1;
}
