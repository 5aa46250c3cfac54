namespace GeneratedCommon.Perf.Serialization;

/// <summary>An empty struct that writes a value, or the part of it that a path names.</summary>
public interface SWrite<T>
{
    void Write(ref Formatter f, ref T x, Indexes i);
}
