using GeneratedCommon.Text;

namespace GeneratedCommon.Serialization.Experimental;

/// <summary>Steps through JSON token by token. It hands out the input's own bytes, and decodes no escapes.</summary>
public sealed class JsonReader(Utf8String json)
{
    private readonly Utf8String _str = json.TrimStart();

    /// <summary>For each open object or array, what follows a comma in it.</summary>
    private readonly Stack<ReaderTokenType> _open = [];
    private int _index;

    public JsonReader(string json)
        : this(new Utf8String(json))
    {
    }

    public ReaderTokenType TokenType { get; private set; }

    private char Next => _index < _str.Length ? (char)_str[_index] : throw new IndexOutOfRangeException("The JSON ends too early.");

    /// <summary>Steps to the next token. Take a name and a plain value before you step past them.</summary>
    /// <returns>False at the end of the input.</returns>
    public bool Read()
    {
        SkipEmpty();
        if (_index == _str.Length)
        {
            return false;
        }

        TokenType = (TokenType, Next) switch
        {
            (ReaderTokenType.ObjectStart, not '}') or (ReaderTokenType.ArrayStart, not ']') => _open.Peek(),
            _ => ReadPunctuation(),
        };
        return true;
    }

    public Utf8String GetName()
    {
        SkipEmpty();
        var name = ReadStringValue();
        Skip(":");
        return name;
    }

    public ReaderValueType GetJsonValueType()
    {
        SkipEmpty();
        return Next switch
        {
            '"' => ReaderValueType.String,
            '-' or (>= '0' and <= '9') => ReaderValueType.Number,
            '[' => ReaderValueType.Array,
            '{' => ReaderValueType.Object,
            't' => ReaderValueType.True,
            'f' => ReaderValueType.False,
            'n' => ReaderValueType.Null,
            var other => throw new FormatException($"Invalid json, tried to read char '{(int)other}'."),
        };
    }

    /// <summary>Empty for an object or an array, which the next step enters.</summary>
    public Utf8String GetValue() => GetJsonValueType() switch
    {
        ReaderValueType.String => ReadStringValue(),
        ReaderValueType.Number => ReadNumberValue(),
        ReaderValueType.True => ReadTrueValue(),
        ReaderValueType.False => ReadFalseValue(),
        ReaderValueType.Null => ReadNullValue(),
        _ => new Utf8String(""),
    };

    public Utf8String ReadStringValue()
    {
        var start = ++_index;
        while (Next != '"')
        {
            _index += Next == '\\' ? 2 : 1;
        }

        return Finish(start, _index++);
    }

    public Utf8String ReadNumberValue()
    {
        var start = _index;
        Skip("-");
        SkipDigits();
        if (Skip("."))
        {
            SkipDigits();
        }

        if (Skip("eE"))
        {
            Skip("+-");
            SkipDigits();
        }

        return Finish(start, _index);
    }

    public Utf8String ReadTrueValue() => ReadKeyword("true");

    public Utf8String ReadFalseValue() => ReadKeyword("false");

    public Utf8String ReadNullValue() => ReadKeyword("null");

    public void SkipEmpty() => SkipAll(" \t\r\n\v\f");

    private ReaderTokenType ReadPunctuation()
    {
        var mark = Next;
        _index++;
        if (mark is '{' or '[')
        {
            _open.Push(mark == '{' ? ReaderTokenType.Property : ReaderTokenType.Value);
        }

        return mark switch
        {
            '{' => ReaderTokenType.ObjectStart,
            '[' => ReaderTokenType.ArrayStart,
            '}' when _open.TryPop(out var closed) && closed == ReaderTokenType.Property => ReaderTokenType.ObjectEnd,
            ']' when _open.TryPop(out var closed) && closed == ReaderTokenType.Value => ReaderTokenType.ArrayEnd,
            ',' when _open.TryPeek(out var following) => following,
            _ => throw new FormatException("Unable to get next token type. Check json format."),
        };
    }

    private Utf8String ReadKeyword(string keyword)
    {
        var start = _index;
        foreach (var letter in keyword)
        {
            _index += Next == letter ? 1 : throw new FormatException($"Invalid json, tried to read '{keyword}'.");
        }

        return Finish(start, _index);
    }

    private Utf8String Finish(int start, int end)
    {
        SkipEmpty();
        return _str.Substring(start, end - start);
    }

    private void SkipDigits() => SkipAll("0123456789");

    private void SkipAll(string any)
    {
        while (Skip(any))
        {
        }
    }

    /// <summary>Skips the next byte if it is one of these.</summary>
    private bool Skip(string any)
    {
        var isOne = _index < _str.Length && any.Contains(Next);
        _index += isOne ? 1 : 0;
        return isOne;
    }
}
