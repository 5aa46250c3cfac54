namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The states of the ranch's navigator.</summary>
public static class RanchVisualState
{
    public const int Close = 0;
    public const int Ranch = 1;
}
