using System.Buffers;
using System.Globalization;
using System.Numerics;
using System.Text;
using GeneratedCommon.Data;
using GeneratedCommon.Reflection;
using GeneratedCommon.Text;

namespace GeneratedCommon.Serialization.Json;

/// <summary>
/// Reads records from text. It is lenient about commas and about members that it doesn't know or that are missing, but
/// not about values of the wrong kind or an input that ends too early.
/// </summary>
public sealed class JsonDeserializer(ArraySegment<byte> data, JsonSerializeSettings serializeSettings = JsonSerializeSettings.None) : IDeserializer
{
    /// <summary>Stands for a record whose kind isn't kept, which isn't the same as no record.</summary>
    private static readonly object Dropped = new();

    private static readonly SearchValues<byte> WordBreak = SearchValues.Create(" \t\r\n{}[],:\""u8);

    private readonly byte[] _array = data.Array ?? [];
    private readonly int _last = data.Offset + data.Count;

    /// <summary>The names of the members being read, outermost first.</summary>
    private readonly Stack<Utf8String> _names = new();

    private readonly StringBuilder _word = new();

    /// <summary>The position of the next byte.</summary>
    private int _current = data.Offset;

    /// <summary>Where the value begun last starts.</summary>
    private int _begin = data.Offset;

    private int _depth;

    public bool IsAtEnd
    {
        get
        {
            EatWhitespace();
            return Rest.IsEmpty;
        }
    }

    private ReadOnlySpan<byte> Rest => _array.AsSpan(_current, _last - _current);

    /// <summary>Reads one value; null at the end of the input.</summary>
    public object? Deserialize(Type type) => IsAtEnd ? null : ReadKept(TypeRepository.Get(type));

    /// <summary>Reads the value of a number field of this type; the null number at the end of the input.</summary>
    public Number DeserializeNumber(Type type) => IsAtEnd ? default : ReadNumber(type.GetNumberType(), NextToken());

    public void Dispose()
    {
    }

    private object? ReadKept(RecordTypeInfo info)
    {
        var value = Read(info);
        return value == Dropped ? null : value;
    }

    private object? Read(RecordTypeInfo info)
    {
        if (info is EmptyTypeInfo)
        {
            return null;
        }

        _begin = _current;
        return Read(info, NextToken());
    }

    private object? Read(RecordTypeInfo info, JsonToken token) => info switch
    {
        AliasTypeInfo alias => alias.Wrap(Read(alias.OriginalType, token)),
        _ when token == JsonToken.NULL => null,
        ComplexTypeInfo record => ReadRecord(record, token),
        ArrayTypeInfo array => ReadArray(array, token),
        NullableTypeInfo optional => Read(optional.ElementType, token),
        SimpleTypeInfo<string> => token == JsonToken.STRING ? ParseString() : throw Error(token),
        EnumTypeInfo => Enum.ToObject(info.Type, ReadNumber(typeof(long), token).Long),
        _ => ReadNumber(info.Type, token).ToValue(info.Type),
    };

    private Number ReadNumber(Type type, JsonToken token)
    {
        var isDate = type == typeof(DateTimeOffset) || type == typeof(DateTime);
        return token switch
        {
            JsonToken.NULL => default,
            JsonToken.TRUE or JsonToken.FALSE when type == typeof(bool) => new(token == JsonToken.TRUE),
            JsonToken.STRING when isDate => ReadDate(type),
            JsonToken.NUMBER when type == typeof(double) => new(ReadFloat<double>()),
            JsonToken.NUMBER when type == typeof(float) => new(ReadFloat<float>()),
            JsonToken.NUMBER when type == typeof(TimeSpan) => new(new TimeSpan(ReadInt())),
            JsonToken.NUMBER when type != typeof(bool) && !isDate => new(ReadInt()),
            _ => throw Error(token),
        };
    }

    private long ReadInt()
    {
        var word = NextWord();
        return word.TryGetInt(out var value) ? value : throw Error(word);
    }

    private T ReadFloat<T>()
        where T : IFloatingPointIeee754<T>
    {
        var word = NextWord();
        return word.TryGetFloat<T>(out var value) ? value : throw Error(word);
    }

    private Number ReadDate(Type type)
    {
        var text = ParseEscapedString();
        try
        {
            var date = DateTimeExtensions.DateTimeParse(text)!.Value;
            return type == typeof(DateTime) ? new(date.ToJSTDateTime()) : new(date);
        }
        catch (ArgumentOutOfRangeException)
        {
            throw Error(text);
        }
    }

    private Array? ReadArray(ArrayTypeInfo info, JsonToken token)
    {
        if (token != JsonToken.SQUARED_OPEN)
        {
            throw Error(token);
        }

        _current++;
        var items = new List<object?>();
        while ((token = NextToken()) != JsonToken.SQUARED_CLOSE)
        {
            if (token == JsonToken.COMMA)
            {
                continue;
            }

            _begin = _current;
            var item = Read(info.ElementType, token);
            if (item != Dropped)
            {
                items.Add(item);
            }
        }

        var array = info.GetArray(items.Count);
        for (var i = 0; i < items.Count; i++)
        {
            info.SetItem(array!, i, items[i]);
        }

        return array;
    }

    private object? ReadRecord(ComplexTypeInfo info, JsonToken token)
    {
        if (token != JsonToken.CURLY_OPEN)
        {
            throw Error(token);
        }

        if (++_depth > ComplexTypeInfo.MaxDepth)
        {
            throw Error($"nested more than {ComplexTypeInfo.MaxDepth} levels deep");
        }

        if (info.IsBase)
        {
            info = info.GetType(PrefetchDiscriminator());
        }

        _current++;
        var instance = info.GetInstance();
        var record = info.GetAccessor(instance)!;
        while (NextMember(out var name))
        {
            _names.Push(name);
            ReadMember(info.GetField(name.Buffer), record);
            _names.Pop();
        }

        _depth--;
        return info.IsDropped ? Dropped : instance;
    }

    private void ReadMember(RecordFieldInfo? field, IRecordAccessor record)
    {
        if (field is null)
        {
            EatValue();
        }
        else if (field.IsNumber && record is IRecordNumberAccessor numbers)
        {
            numbers.SetNumber(field.Index, ReadNumber(field.NumberType, NextToken()));
        }
        else
        {
            var value = ReadKept(field.Type);
            if (value is Array items && serializeSettings.HasFlag(JsonSerializeSettings.Observable))
            {
                ((IRangeCollection)record.Get(field.Index)!).Reset(items);
            }
            else
            {
                field.Store(record, value);
            }
        }
    }

    /// <summary>Finds the number of a record's kind among its own members, wherever it stands, and goes back to the record's start.</summary>
    private int PrefetchDiscriminator()
    {
        var start = _current++;
        while (NextMember(out var name))
        {
            if (name.Equals("discriminator") || name.Equals("Discriminator"))
            {
                var discriminator = ReadNumber(typeof(int), NextToken());
                _current = start;
                return (int)discriminator;
            }

            EatValue();
        }

        throw Error("no discriminator");
    }

    /// <summary>Moves to the value of the record's next member; false behind the last one.</summary>
    private bool NextMember(out Utf8String name)
    {
        JsonToken token;
        do
        {
            token = NextToken();
        }
        while (token == JsonToken.COMMA);

        name = token switch
        {
            JsonToken.CURLY_CLOSE => default,
            JsonToken.STRING when ParseEscapedString() is { Length: > 0 } text => text,
            _ => throw Error(token),
        };
        if (token == JsonToken.CURLY_CLOSE)
        {
            return false;
        }

        token = NextToken();
        if (token != JsonToken.COLON)
        {
            throw Error(token);
        }

        _current++;
        return true;
    }

    /// <summary>Skips a value with all that lies in it.</summary>
    private void EatValue()
    {
        var depth = 0;
        do
        {
            var token = NextToken();
            switch (token)
            {
                case JsonToken.CURLY_OPEN or JsonToken.SQUARED_OPEN:
                    depth++;
                    _current++;
                    break;
                case JsonToken.CURLY_CLOSE or JsonToken.SQUARED_CLOSE when depth > 0:
                    depth--;
                    break;
                case JsonToken.COLON or JsonToken.COMMA when depth > 0:
                    _current += token == JsonToken.COLON ? 1 : 0;
                    break;
                case JsonToken.STRING:
                    ParseString();
                    break;
                case JsonToken.NUMBER:
                    NextWord();
                    break;
                case JsonToken.TRUE or JsonToken.FALSE or JsonToken.NULL:
                    break;
                default:
                    throw Error(token);
            }
        }
        while (depth > 0);
    }

    /// <summary>Tells what comes next. Commas, closing brackets and bare words are passed; everything else stays to be read.</summary>
    private JsonToken NextToken()
    {
        EatWhitespace();
        if (Rest.IsEmpty)
        {
            return JsonToken.NONE;
        }

        switch (Rest[0])
        {
            case (byte)'"':
                return JsonToken.STRING;
            case (byte)'-' or (>= (byte)'0' and <= (byte)'9'):
                return JsonToken.NUMBER;
            case (byte)':':
                return JsonToken.COLON;
            case (byte)'[':
                return JsonToken.SQUARED_OPEN;
            case (byte)'{':
                return JsonToken.CURLY_OPEN;
            case (byte)',':
                _current++;
                return JsonToken.COMMA;
            case (byte)']':
                _current++;
                return JsonToken.SQUARED_CLOSE;
            case (byte)'}':
                _current++;
                return JsonToken.CURLY_CLOSE;
            default:
                var word = NextWord();
                return word.EqualsTrue() ? JsonToken.TRUE
                    : word.EqualsFalse() ? JsonToken.FALSE
                    : word.EqualsNull() ? JsonToken.NULL
                    : throw Error(word);
        }
    }

    /// <summary>Reads on to the next byte that ends a word.</summary>
    private Utf8String NextWord()
    {
        var length = Rest.IndexOfAny(WordBreak);
        return Take(length < 0 ? Rest.Length : length);
    }

    private Utf8String Take(int length)
    {
        var text = new Utf8String(_array, _current, length);
        _current += length;
        return text;
    }

    /// <summary>Editors put a byte order mark in front, and joined files have one in the middle.</summary>
    private void EatWhitespace()
    {
        while (true)
        {
            if (Rest.StartsWith("\uFEFF"u8))
            {
                _current += 3;
            }
            else if (Rest is [(byte)' ' or (byte)'\t' or (byte)'\n' or (byte)'\r', ..])
            {
                _current++;
            }
            else
            {
                return;
            }
        }
    }

    private string ParseString()
    {
        _word.Clear();
        _current++;
        while (true)
        {
            var length = Rest.IndexOfAny((byte)'"', (byte)'\\');
            if (length < 0 || (length + 1 == _last - _current && Rest[length] == '\\'))
            {
                _current = _last;
                throw Error(JsonToken.NONE);
            }

            _word.Append(Encoding.UTF8.GetString(Rest[..length]));
            _current += length + 1;
            if (_array[_current - 1] == '"')
            {
                return _word.ToString();
            }

            ParseEscape();
        }
    }

    /// <summary>Reads what follows a backslash; an escape that doesn't exist stands for nothing.</summary>
    private void ParseEscape()
    {
        var letter = (char)_array[_current++];
        switch (letter)
        {
            case '"' or '\\' or '/':
                _word.Append(letter);
                break;
            case 'b':
                _word.Append('\b');
                break;
            case 'f':
                _word.Append('\f');
                break;
            case 'n':
                _word.Append('\n');
                break;
            case 'r':
                _word.Append('\r');
                break;
            case 't':
                _word.Append('\t');
                break;
            case 'u':
                if (Rest.Length < 4 || !ushort.TryParse(Rest[..4], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var unit))
                {
                    throw Error(JsonToken.STRING);
                }

                _word.Append((char)unit);
                _current += 4;
                break;
        }
    }

    /// <summary>Reads a name or a date as it stands, with its escapes.</summary>
    private Utf8String ParseEscapedString()
    {
        _current++;
        var length = 0;
        do
        {
            var next = Rest[length..].IndexOf((byte)'"');
            if (next < 0)
            {
                throw Error(JsonToken.NONE);
            }

            length += next + 1;
        }
        while (length > 1 && Rest[length - 2] == '\\');

        var text = Take(length - 1);
        _current++;
        return text;
    }

    private JsonDeserializerException Error(JsonToken token) => Error(token.ToString());

    private JsonDeserializerException Error(Utf8String word) => Error(word.ToString()!);

    private JsonDeserializerException Error(string message) =>
        new(message, new(_array, _begin, _current, [.. _names.Reverse().Select(name => name.ToString()!)]));
}
