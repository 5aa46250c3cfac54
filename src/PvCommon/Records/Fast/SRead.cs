namespace GeneratedCommon.Perf.Serialization;

/// <summary>An empty struct that reads a value, or the part of it that a path names.</summary>
public interface SRead<T>
{
    /// <returns>False where nil stands in place of a value that is needed.</returns>
    bool Read(ref Parser p, ref T x, Indexes i);
}
