namespace GeneratedCommon.Text;

/// <summary>The lines of a text. A line feed right behind a break belongs to it, and a break at the very end adds no line.</summary>
public readonly ref struct LineSplitter(string text)
{
    private readonly string _text = text;

    public Enumerator GetEnumerator() => new(_text);

    public ref struct Enumerator(string text)
    {
        private readonly ReadOnlySpan<char> _text = text;
        private int _start;
        private int _end = -1;

        public readonly ReadOnlySpan<char> Current => _text[_start.._end];

        public bool MoveNext()
        {
            _start = _end + 1;
            if (_start < _text.Length && _text[_start] == '\n')
            {
                _start++;
            }

            if (_start >= _text.Length)
            {
                return false;
            }

            var length = _text[_start..].IndexOfAny('\r', '\n');
            _end = length < 0 ? _text.Length : _start + length;
            return true;
        }
    }
}
