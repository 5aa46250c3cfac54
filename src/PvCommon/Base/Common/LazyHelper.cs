using System.Diagnostics.CodeAnalysis;

namespace PvCommon;

public static class LazyHelper
{
    /// <summary>Fills the field on first use. For one thread only.</summary>
    public static T Get<T>([NotNull] ref T? field)
        where T : class, new() => field ??= new();
}
