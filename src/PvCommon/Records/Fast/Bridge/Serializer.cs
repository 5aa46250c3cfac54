/*
 * Writes records through one Formatter and gives out the bytes it has written.
 */
using GeneratedCommon.Perf.Serialization;

namespace GeneratedCommon.Serialization.PerfInterop;

public sealed class Serializer : ISerializer
{
    /// <summary>
    /// Formatter is a struct that changes as it writes; in a readonly field, calls would change
    /// only a copy.
    /// </summary>
    private Formatter _formatter = new(1024);

    public ArraySegment<byte> Full => _formatter.Written;

    public void Serialize(object? value)
    {
        var record = (ISerializable?)value;
        _formatter.WriteClass(ref record, Indexes.Empty);
    }

    public void Dispose() => _formatter.Dispose();
}
