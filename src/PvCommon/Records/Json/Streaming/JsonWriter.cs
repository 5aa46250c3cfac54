/*
 * Turns calls into JSON bytes that are appended to the shared buffer. The caller sets the order: a
 * Begin call, then Separator before each item, Key and a value for a member, and the matching End
 * call. Nothing here checks that order. Strings go through WriteEscapedAscii byte by byte, numbers
 * and null through WriteText.
 */
using System.Text;
using GeneratedCommon.Collections;
using GeneratedCommon.Text;

namespace GeneratedCommon.Serialization.Experimental;

/// <summary>Writes JSON without blanks. Fractions go in quotes; dates and durations aren't written at all.</summary>
public sealed class JsonWriter(ResizableArray buffer) : IFormatter
{
    /// <summary>
    /// One flag serves all nesting levels, because a closed bracket is itself an item of its
    /// parent: in [[1],2] the inner ']' sets it, so the 2 gets its comma.
    /// </summary>
    private bool _itemWrote;

    public JsonWriter(int capacity)
        : this(new ResizableArray(capacity))
    {
    }

    public ArraySegment<byte> Result => buffer.Full;

    public void BeginObject(int? discriminator = null, ulong? nullFlags = null)
    {
        WriteBracket('{', itemWrote: false);
        if (discriminator is { } kind)
        {
            // Writes no comma here, but sets the flag so that the first real field gets one.
            Separator();
            Key("discriminator");
            Value(new Number(kind));
        }
    }

    public void EndObject() => WriteBracket('}', itemWrote: true);

    public void BeginArray(int? length = null) => WriteBracket('[', itemWrote: false);

    public void EndArray() => WriteBracket(']', itemWrote: true);

    public void Separator()
    {
        if (_itemWrote)
        {
            WriteAscii(',');
        }

        _itemWrote = true;
    }

    public void Key(UnionString name)
    {
        Value(name);
        WriteAscii(':');
    }

    /// <summary>
    /// Ulong has its own arm because the cast to long would turn its upper half negative.
    /// </summary>
    public void Value(Number value) => WriteText(value.Type switch
    {
        NumberType._null => "null",
        NumberType._bool => value.Bool ? "true" : "false",
        NumberType._ulong => $"{value.Ulong}",
        >= NumberType._byte and <= NumberType._long => $"{(long)value}",
        NumberType._float or NumberType._double => $"\"{value}\"",
        _ => "",
    });

    public void Value(UnionString value)
    {
        if (value.IsNull)
        {
            WriteNull();
            return;
        }

        WriteAscii('"');
        foreach (var unit in value.IsUtf8 ? value.Utf8 : new Utf8String(value.String!))
        {
            WriteEscapedAscii(unit);
        }

        WriteAscii('"');
    }

    public void WriteNull() => Value(default(Number));

    public void Write(bool value) => Value(new Number(value));

    public void WriteAscii(char unit) => buffer.Add((byte)unit);

    public void WriteEscapedAscii(byte unit)
    {
        var escaped = (char)unit switch
        {
            '\t' => @"\t",
            '\n' => @"\n",
            '\r' => @"\r",
            '"' or '/' or '\\' => $@"\{(char)unit}",
            < ' ' => $@"\u{unit:x4}",
            _ => null,
        };
        if (escaped is null)
        {
            buffer.Add(unit);
        }
        else
        {
            WriteText(escaped);
        }
    }

    private void WriteBracket(char bracket, bool itemWrote)
    {
        WriteAscii(bracket);
        _itemWrote = itemWrote;
    }

    private void WriteText(string text) => buffer.AddAll(Encoding.ASCII.GetBytes(text).AsSpan());
}
