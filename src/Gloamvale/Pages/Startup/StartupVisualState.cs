namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>The states of the title's navigator.</summary>
public static class StartupVisualState
{
    public const int Close = 0;
    public const int StartupTitle = 1;
}
