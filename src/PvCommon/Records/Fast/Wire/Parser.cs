using System.Runtime.CompilerServices;
using GeneratedCommon.Serialization;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Reads the fast format. Pass it by reference: a copy reads on by itself. Meeting nil, a read answers false.</summary>
/// <remarks>Its operations for numbers and for optional values are generated.</remarks>
public ref partial struct Parser(ReadBuffer buffer)
{
    private ReadBuffer _buffer = buffer;

    public Parser(ReadOnlySpan<byte> bytes)
        : this(new ReadBuffer(bytes))
    {
    }

    /// <summary>How many bytes are left.</summary>
    public readonly int Remaining => _buffer.Array.Length;

    public readonly bool PeekNull() => PeekByte() == Marker.Nil;

    public readonly byte PeekByte() => _buffer.PeekByte();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Number ReadNumber() => MessagePackUnpacker.UnpackNumber(ref _buffer);

    /// <summary>Skips a whole number, however many bytes it has.</summary>
    public void SkipByte() => ReadNumber();

    /// <summary>Reads a value that has to be nil.</summary>
    public bool ReadNull() => MessagePackUnpacker.Unpack(ref _buffer) is null ? true : throw new InvalidOperationException("A value stands where nil should.");

    /// <summary>Reads nil if it comes next.</summary>
    public bool TryReadNull()
    {
        var isNull = PeekNull();
        if (isNull)
        {
            _buffer.ReadByte();
        }

        return isNull;
    }

    public bool Read(out TimeSpan x)
    {
        var isThere = Read(out long ticks);
        x = new TimeSpan(ticks);
        return isThere;
    }

    public bool Read(out DateTimeOffset x)
    {
        short minutes = 0;
        var isThere = Read(out long ticks) && Read(out minutes);
        x = isThere ? new DateTimeOffset(ticks, TimeSpan.FromMinutes(minutes)) : default;
        return isThere;
    }

    /// <returns>True, also for nil.</returns>
    public bool Read(out string? x)
    {
        x = (string?)MessagePackUnpacker.Unpack(ref _buffer);
        return true;
    }

    /// <summary>Reads how many elements follow, and refuses more than the input can hold.</summary>
    /// <returns>False for nil.</returns>
    public bool ReadCount(out int count)
    {
        var isThere = Read(out count);
        _buffer.CheckCount(count);
        return isThere;
    }

    internal void Enter() => _buffer.Enter();

    internal void Leave() => _buffer.Leave();
}
