namespace Pelvane.Gloamvale;

/// <summary>The folders in which the player's data lie.</summary>
public static class StorageFolderNames
{
    public const string SyncResultKey = "SyncResult";

    public const string OptionKey = "Option";

    public const string GdprKey = "Gdpr";

    public const string GameKey = "Game";

    public const string CacheKey = "Cache";

    public static IReadOnlyList<string> All { get; } = [SyncResultKey, OptionKey, GdprKey, GameKey, CacheKey];
}
