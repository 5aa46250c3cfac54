namespace Pelvane.Gloamvale;

/// <summary>Leads a player who wants to write a review to the game's page in its store, if it has one.</summary>
public sealed class ReviewManager(string? storePage)
{
    public void Request()
    {
        if (Uri.TryCreate(storePage, UriKind.Absolute, out var address))
        {
            Platform.TryOpen(address);
        }
    }
}
