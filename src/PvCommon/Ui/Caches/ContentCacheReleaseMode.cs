namespace PvCommon.UI.Cache;

/// <summary>Which data contexts a view loses when it comes back into its cache.</summary>
public enum ContentCacheReleaseMode
{
    /// <summary>Its own and those of all views inside.</summary>
    ClearDataContextRecursive = 0,

    /// <summary>Its own.</summary>
    ClearDataContext = 1,

    /// <summary>None.</summary>
    IgnoreDataContext = 2,
}
