namespace Pelvane.Gloamvale;

/// <summary>The folders in which the player's data lie.</summary>
public static class StorageFolderNames
{
    public const string SyncResultKey = "SyncResult";

    public const string OptionKey = "Option";

    public const string GdprKey = "Gdpr";

    public const string GameKey = "Game";

    public const string CacheKey = "Cache";

    /// <summary>The one file beside these folders. The running game holds it open.</summary>
    public const string LockFileName = "running.lock";

    /// <summary>Those of the player's state and choices, without runs and caches.</summary>
    public static IReadOnlyList<string> Keys { get; } = [SyncResultKey, OptionKey, GdprKey];

    public static IReadOnlyList<string> All { get; } = [.. Keys, GameKey, CacheKey];
}
