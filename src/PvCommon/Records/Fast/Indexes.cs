using System.Diagnostics;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>The path to a part of a value: a field, an element or a key, then one inside that, and so on. Empty, it names the whole.</summary>
/// <remarks>
/// Up to seven small indices are packed into one word, so that most paths need no array. Its lowest three bits hold the length.
/// Up to four indices then have 16 bits each, of which the first shares its own with the length; five to seven have a byte each,
/// above the lowest one:
/// <code>
/// (1, 2)           0000_0000_0002_000A    2, then 1 &lt;&lt; 3 and the length 2
/// (1, 2, 3, 4, 5)  0000_0504_0302_0105    5, 4, 3, 2, 1, and the length 5
/// </code>
/// </remarks>
[DebuggerDisplay("{GetDebuggerDisplay(),nq}")]
public readonly struct Indexes : IEquatable<Indexes>
{
    /// <summary>No index. It ends a path.</summary>
    public const int None = -1;

    private const int LengthBits = 3;
    private const int MostUshorts = 4;
    private const int MostBytes = 7;

    private readonly ulong _value;
    private readonly int[]? _array;

    public Indexes(params ReadOnlySpan<int> indices)
    {
        indices = Cut(indices);
        var type = GetBitType(indices);
        if (type == BitType.Array)
        {
            _array = indices.ToArray();
            return;
        }

        _value = (ulong)indices.Length;
        for (var k = 0; k < indices.Length; k++)
        {
            _value |= (ulong)indices[k] << (type == BitType.Byte ? 8 * (k + 1) : Math.Max(16 * k, LengthBits));
        }
    }

    /// <summary>Keeps the array, which must not change afterwards.</summary>
    public Indexes(int[] indices) => _array = indices.Contains(None) ? Cut(indices).ToArray() : indices;

    public enum BitType
    {
        Ushort,
        Byte,
        Array,
    }

    public static Indexes Empty => default;

    public int Length => _array?.Length ?? (int)(_value & MostBytes);

    public bool IsAllocated => _array is not null;

    /// <summary>The index at a position; <see cref="None"/> beyond the end.</summary>
    public int this[int position] => position >= Length ? None
        : _array is not null ? _array[position]
        : Length > MostUshorts ? new Byte8(_value)[position + 1]
        : new Ushort4(_value)[position] >> (position == 0 ? LengthBits : 0);

    public static bool operator ==(Indexes left, Indexes right) => left.Equals(right);

    public static bool operator !=(Indexes left, Indexes right) => !left.Equals(right);

    /// <summary>Whether two indices agree; <see cref="None"/> agrees with any.</summary>
    public static bool MatchWord(int self, int other) => self == None || other == None || self == other;

    /// <summary>The indices. A packed path needs the buffer, for which seven places are always enough.</summary>
    public ReadOnlySpan<int> GetSpan(Span<int> buffer)
    {
        if (_array is not null)
        {
            return _array;
        }

        buffer = buffer[..Length];
        for (var k = 0; k < buffer.Length; k++)
        {
            buffer[k] = this[k];
        }

        return buffer;
    }

    /// <summary>The path without its first index.</summary>
    public Indexes Shift() => Length <= 1 ? Empty : new(GetSpan(stackalloc int[MostBytes])[1..]);

    public Indexes Append(params ReadOnlySpan<int> indices) => new((ReadOnlySpan<int>)[.. GetSpan(stackalloc int[MostBytes]), .. indices]);

    /// <summary>Whether one path leads into the other, or both to the same place.</summary>
    public bool Match(params ReadOnlySpan<int> other)
    {
        for (var k = 0; k < other.Length; k++)
        {
            if (!MatchWord(this[k], other[k]))
            {
                return false;
            }
        }

        return true;
    }

    /// <inheritdoc cref="Match(ReadOnlySpan{int})"/>
    public bool Match(Indexes other) => Match(other.GetSpan(stackalloc int[MostBytes]));

    /// <summary>At which one position a path of up to three indices differs from the one before it.</summary>
    public IndexesDeltaMode Delta(Indexes previous) => Length != previous.Length || Length is 0 or > 3
        ? IndexesDeltaMode.Intra
        : (this[0] == previous[0], this[1] == previous[1], this[2] == previous[2]) switch
        {
            (_, true, true) => IndexesDeltaMode.Rank1,
            (true, false, true) => IndexesDeltaMode.Rank2,
            (true, true, false) => IndexesDeltaMode.Rank3,
            _ => IndexesDeltaMode.Intra,
        };

    public void Deconstruct(out int i1, out Indexes shifted) => (i1, shifted) = (this[0], Shift());

    public void Deconstruct(out int i1, out int i2, out int i3, out int i4) => (i1, i2, i3, i4) = (this[0], this[1], this[2], this[3]);

    public void Deconstruct(out int i1, out int i2, out int i3, out int i4, out int i5) => ((i1, i2, i3, i4), i5) = (this, this[4]);

    public void Deconstruct(out int i1, out int i2, out int i3, out int i4, out int i5, out int i6) => ((i1, i2, i3, i4, i5), i6) = (this, this[5]);

    public void Deconstruct(out int i1, out int i2, out int i3, out int i4, out int i5, out int i6, out int i7) =>
        ((i1, i2, i3, i4, i5, i6), i7) = (this, this[6]);

    public void Deconstruct(out int length, out int i1, out int i2, out int i3, out int i4, out int i5, out int i6, out int i7) =>
        (length, (i1, i2, i3, i4, i5, i6, i7)) = (Length, this);

    public bool Equals(Indexes other) => IsAllocated || other.IsAllocated
        ? GetSpan(stackalloc int[MostBytes]).SequenceEqual(other.GetSpan(stackalloc int[MostBytes]))
        : _value == other._value;

    public override bool Equals(object? obj) => obj is Indexes other && Equals(other);

    public override int GetHashCode()
    {
        var hash = default(HashCode);
        foreach (var index in GetSpan(stackalloc int[MostBytes]))
        {
            hash.Add(index);
        }

        return hash.ToHashCode();
    }

    public override string ToString() => $"({string.Join(", ", GetSpan(stackalloc int[MostBytes]).ToArray())})";

    public string GetDebuggerDisplay() => _array is null ? $"{_value:X16}" : $"{{ {string.Concat(_array.Select(static index => $"{index} "))}}}";

    private static ReadOnlySpan<int> Cut(ReadOnlySpan<int> indices) => indices.IndexOf(None) is >= 0 and var end ? indices[..end] : indices;

    /// <summary>An index whose bits are all set isn't packed.</summary>
    private static BitType GetBitType(ReadOnlySpan<int> indices) => indices switch
    {
        [] => BitType.Ushort,
        { Length: <= MostUshorts } and [< ushort.MaxValue >> LengthBits, ..] when !indices.ContainsAnyExceptInRange(0, ushort.MaxValue - 1) => BitType.Ushort,
        { Length: > MostUshorts and <= MostBytes } when !indices.ContainsAnyExceptInRange(0, byte.MaxValue - 1) => BitType.Byte,
        _ => BitType.Array,
    };

    public readonly struct Shapes : SActivator<Indexes>, SRead<Indexes>, SWrite<Indexes>, IActivator
    {
        public Indexes CreateInstance(int discriminator) => Empty;

        public bool Read(ref Parser p, ref Indexes x, Indexes i) => InternalIndexesExtensions.Read(ref p, out x);

        public void Write(ref Formatter f, ref Indexes x, Indexes i) => InternalIndexesExtensions.Write(ref f, x);

        object IActivator.CreateInstance(int discriminator) => Empty;
    }
}
