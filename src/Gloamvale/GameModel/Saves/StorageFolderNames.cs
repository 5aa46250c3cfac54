namespace Pelvane.Gloamvale;

/// <summary>The folders in which the player's data lie.</summary>
public static class StorageFolderNames
{
    public const string SyncResultKey = "SyncResult";

    public const string OptionKey = "Option";

    public const string GdprKey = "Gdpr";
}
