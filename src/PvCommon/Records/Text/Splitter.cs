namespace GeneratedCommon.Text;

/// <summary>The fields between delimiters; a delimiter at the very end adds no field.</summary>
public readonly ref struct Splitter(ReadOnlySpan<char> text, char delimiter)
{
    private readonly ReadOnlySpan<char> _text = text;

    public Enumerator GetEnumerator() => new(_text, delimiter);

    public ref struct Enumerator(ReadOnlySpan<char> text, char delimiter)
    {
        private readonly ReadOnlySpan<char> _text = text;
        private int _start;
        private int _end = -1;

        public readonly ReadOnlySpan<char> Current => _text[_start.._end];

        public bool MoveNext()
        {
            _start = _end + 1;
            if (_start >= _text.Length)
            {
                return false;
            }

            var length = _text[_start..].IndexOf(delimiter);
            _end = length < 0 ? _text.Length : _start + length;
            return true;
        }
    }
}
