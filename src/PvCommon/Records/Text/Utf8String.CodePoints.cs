using System.Collections;

namespace GeneratedCommon.Text;

/// <content>Walks over the code points without allocating.</content>
public readonly partial struct Utf8String
{
    public readonly struct CodePointEnumerable(ArraySegment<byte> buffer) : IEnumerable<uint>
    {
        public CodePointEnumerator GetEnumerator() => new(buffer);

        IEnumerator<uint> IEnumerable<uint>.GetEnumerator() => GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    /// <summary>A sequence that the end cuts off ends the walk.</summary>
    public struct CodePointEnumerator(ArraySegment<byte> buffer) : IEnumerator<uint>
    {
        private int _count;

        public uint Current { get; private set; }

        /// <summary>The byte at which the current code point begins.</summary>
        public int PositionInCodeUnits { get; private set; }

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            (PositionInCodeUnits, _count) = (PositionInCodeUnits + _count, 0);
            var count = Utf8Decoder.TryDecode(buffer, PositionInCodeUnits, out var codePoint);
            if (count == Utf8Decoder.InvalidCount)
            {
                return false;
            }

            (_count, Current) = (count, codePoint);
            return true;
        }

        public void Reset() => (PositionInCodeUnits, _count) = (0, 0);

        public readonly void Dispose()
        {
        }
    }
}
