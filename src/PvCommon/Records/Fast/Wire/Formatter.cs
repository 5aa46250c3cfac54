using GeneratedCommon.Collections;
using GeneratedCommon.Reflection;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Writes the fast format. Pass it by reference, and end with <see cref="GetMemory"/> or by disposing it.</summary>
/// <remarks>Its operations for numbers and for optional values are generated.</remarks>
public partial struct Formatter(int capacity) : IDisposable
{
    private WriteBuffer _buffer = new(capacity);
    private int _depth;

    /// <inheritdoc cref="WriteBuffer.Written"/>
    public readonly ArraySegment<byte> Written => _buffer.Written;

    public void WriteNull() => MessagePackPacker.PackNull(ref _buffer);

    public void Write(TimeSpan x) => Write(x.Ticks);

    /// <summary>The time as its clock shows it, then the minutes of its offset.</summary>
    public void Write(DateTimeOffset x)
    {
        Write(x.Ticks);
        Write((short)x.TotalOffsetMinutes);
    }

    public void Write(string? x)
    {
        if (x is null)
        {
            WriteNull();
        }
        else
        {
            MessagePackPacker.Pack(ref _buffer, x);
        }
    }

    /// <inheritdoc cref="WriteBuffer.GetMemory"/>
    public PoolMemory GetMemory() => _buffer.GetMemory();

    public void Dispose() => _buffer.Dispose();

    /// <summary>Comes before the fields of a record, so that nothing is written that can't be read.</summary>
    internal void Enter()
    {
        if (++_depth > ComplexTypeInfo.MaxDepth)
        {
            throw new InvalidOperationException("The records lie too deep in each other, or in a ring.");
        }
    }

    internal void Leave() => _depth--;
}
