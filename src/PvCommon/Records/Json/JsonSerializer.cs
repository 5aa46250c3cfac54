using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Text;
using GeneratedCommon.Reflection;
using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Text;

namespace GeneratedCommon.Serialization.Json;

/// <summary>Writes records as objects without their empty members. A family's kind begins with its number.</summary>
public sealed class JsonSerializer(JsonSerializeSettings serializeSettings, bool indent) : ISerializer
{
    /// <summary>Enough for any number and any date.</summary>
    private const int MaxNumberLength = 32;

    private readonly WriteBuffer _buffer = new(512);
    private readonly JsonSerializeSettings _settings = indent ? serializeSettings | JsonSerializeSettings.Indent : serializeSettings;
    private int _depth;

    public ArraySegment<byte> Full => _buffer.Full;

    private bool IsIndented => _settings.HasFlag(JsonSerializeSettings.Indent);

    public void Serialize(object? value) => Serialize(value, 0);

    /// <summary>Writes a value that lies this deep in others.</summary>
    public void Serialize(object? value, int indentLevel)
    {
        switch (value)
        {
            case null:
                _buffer.Write("null"u8);
                break;
            case string text:
                _buffer.Write((byte)'"');
                WriteEscapedString(text);
                _buffer.Write((byte)'"');
                break;
            case ITypeAlias alias:
                Serialize(alias.Value, indentLevel);
                break;
            default:
                if (value.ToNumber() is { IsNull: false } number)
                {
                    SerializeNumber(number);
                }
                else
                {
                    SerializeDescribed(value, indentLevel);
                }

                break;
        }
    }

    public void SerializeNumber(Number number)
    {
        switch (number.Type)
        {
            case NumberType._null:
                _buffer.Write("null"u8);
                break;
            case NumberType._bool:
                _buffer.Write(number.Bool ? "true"u8 : "false"u8);
                break;
            case NumberType._float:
                WriteFloat(number.Float);
                break;
            case NumberType._double:
                WriteFloat(number.Double);
                break;
            case NumberType._DateTime:
                WriteDate((DateTime)number);
                break;
            case NumberType._DateTimeOffset:
                WriteDate(((DateTimeOffset)number).ToJSTDateTime());
                break;
            case NumberType._ulong:
                WriteInt(number.Ulong);
                break;
            default:
                WriteInt(number.Long);
                break;
        }
    }

    /// <summary>Writes the field's name as it is: names come from the code.</summary>
    public void WriteKey(RecordFieldInfo f) => WriteKey(f.Key);

    public void WriteRawString(string text) => _buffer.Write(text, Encoding.UTF8);

    /// <summary>Writes a text without its quotes.</summary>
    public void WriteEscapedString(ReadOnlySpan<char> text)
    {
        while (text.IndexOfAny("\"\\\r\n\t") is var length and >= 0)
        {
            _buffer.Write(text[..length], Encoding.UTF8);
            _buffer.Write((byte)'\\');
            _buffer.Write((byte)(text[length] switch
            {
                '\r' => 'r',
                '\n' => 'n',
                '\t' => 't',
                var letter => letter,
            }));
            text = text[(length + 1)..];
        }

        _buffer.Write(text, Encoding.UTF8);
    }

    public void WriteFloat<T>(T value)
        where T : IFloatingPointIeee754<T>
    {
        if (!DoubleConversion.ToString(value, out var number))
        {
            throw new InvalidOperationException($"Text formats have no way to write {value}.");
        }

        Span<byte> text = stackalloc byte[NumberStringBuffer.MaxChars];
        _buffer.Write(text[..number.Format(text)]);
    }

    public void WriteInt<T>(T value)
        where T : IBinaryInteger<T> => Format(value);

    /// <summary>Writes exactly so many digits: the last ones, with zeros in front where there are fewer.</summary>
    public void WriteInt<T>(T value, int len)
        where T : IBinaryInteger<T>
    {
        var digits = value.ToString($"D{len}", CultureInfo.InvariantCulture);
        _buffer.Write(digits.AsSpan(0, T.IsNegative(value) ? 1 : 0), Encoding.UTF8);
        _buffer.Write(digits.AsSpan(digits.Length - len), Encoding.UTF8);
    }

    /// <summary>Writes the clock reading, without quotes.</summary>
    public void Write(DateTime date) => Format(date, "yyyy/MM/dd HH:mm:ss");

    /// <summary>Writes the clock reading at UTC+9, without quotes.</summary>
    public void Write(DateTimeOffset date) => Write(date.ToJSTDateTime());

    public void Write(TimeSpan duration) => WriteInt(duration.Ticks);

    public void Dispose() => _buffer.Dispose();

    private void SerializeDescribed(object value, int indentLevel)
    {
        switch (TypeRepository.Get(value.GetType()))
        {
            case ArrayTypeInfo:
                SerializeList((IList)value, indentLevel);
                break;
            case ComplexTypeInfo record:
                SerializeRecord(value, record, indentLevel);
                break;
            case var info:
                throw new InvalidCastException($"{info.Type} isn't a type that the text format can store.");
        }
    }

    private void SerializeList(IList values, int indentLevel)
    {
        _buffer.Write((byte)'[');
        var isFirst = true;
        foreach (var value in values)
        {
            BeginMember(ref isFirst, indentLevel + 1);
            Serialize(value, indentLevel + 1);
        }

        WriteIndent(indentLevel);
        _buffer.Write((byte)']');
    }

    private void SerializeRecord(object value, ComplexTypeInfo info, int indentLevel)
    {
        info.CheckDepth(++_depth);
        _buffer.Write((byte)'{');
        var isFirst = true;
        if (info.Discriminator is { } discriminator)
        {
            BeginMember(ref isFirst, indentLevel + 1);
            WriteKey("discriminator");
            WriteInt(discriminator);
        }

        var record = info.GetAccessor(value)!;
        var numbers = record as IRecordNumberAccessor;
        foreach (var field in info.SpanFields)
        {
            if (field.IsNumber && numbers is not null)
            {
                if (numbers.GetNumber(field.Index) is { IsNull: false } number)
                {
                    BeginMember(ref isFirst, indentLevel + 1);
                    WriteKey(field.Key);
                    SerializeNumber(number);
                }
            }
            else if (record.Get(field.Index) is { } member && !IsLeftOut(field, member))
            {
                BeginMember(ref isFirst, indentLevel + 1);
                WriteKey(field.Key);
                Serialize(member, indentLevel + 1);
            }
        }

        WriteIndent(indentLevel);
        _buffer.Write((byte)'}');
        _depth--;
    }

    private bool IsLeftOut(RecordFieldInfo field, object value) =>
        _settings.HasFlag(JsonSerializeSettings.Observable) && !field.IsArrayRequired && value is IList { Count: 0 };

    private void BeginMember(ref bool isFirst, int indentLevel)
    {
        if (!isFirst)
        {
            _buffer.Write((byte)',');
        }

        isFirst = false;
        WriteIndent(indentLevel);
    }

    private void WriteIndent(int level)
    {
        if (!IsIndented)
        {
            return;
        }

        _buffer.Write(_settings.HasFlag(JsonSerializeSettings.Lf) ? "\n"u8 : "\r\n"u8);
        _buffer.Claim(2 * level).Fill((byte)' ');
    }

    private void WriteKey(string key)
    {
        _buffer.Write((byte)'"');
        _buffer.Write(key, Encoding.UTF8);
        _buffer.Write(IsIndented ? "\": "u8 : "\":"u8);
    }

    private void WriteDate(DateTime date)
    {
        _buffer.Write((byte)'"');
        Write(date);
        _buffer.Write((byte)'"');
    }

    private void Format<T>(T value, string? format = null)
        where T : IUtf8SpanFormattable
    {
        Span<byte> text = stackalloc byte[MaxNumberLength];
        value.TryFormat(text, out var length, format, CultureInfo.InvariantCulture);
        _buffer.Write(text[..length]);
    }
}
