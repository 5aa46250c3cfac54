/*
 * Changes only the compile-time type of a path and keeps its Index.
 */
namespace GeneratedCommon.Perf.Serialization;

/// <summary>The same path under another type.</summary>
public static class IndexesExtensions
{
    public static Indexes<TBase> Upcast<T, TBase>(this Indexes<T> path)
        where T : TBase => new(path.Index);

    /// <summary>
    /// The constraint relates the types, but nothing checks that the value at the path is a
    /// TDerived.
    /// </summary>
    public static Indexes<TDerived> Downcast<T, TDerived>(this Indexes<T> path)
        where TDerived : T => new(path.Index);

    /// <summary>
    /// Without a constraint, the compiler accepts unrelated types, so the caller must know that U
    /// fits.
    /// </summary>
    public static Indexes<U> As<T, U>(this Indexes<T> path) => new(path.Index);
}
