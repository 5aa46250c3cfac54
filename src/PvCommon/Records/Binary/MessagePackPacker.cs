/*
 * Appends values to a WriteBuffer as a MessagePack marker with the value in it or behind it. The
 * overload for object sorts a value by its runtime type and calls the matching one; lists and
 * dictionaries call it again for each item, so they can be nested. Mark and PackLength write the
 * markers that have something behind them. Numbers and lengths go highest byte first.
 */
using System.Buffers.Binary;
using System.Collections;
using System.Numerics;
using System.Text;

namespace GeneratedCommon.Serialization.Binary;

/// <summary>Writes single values in their smallest MessagePack form, whatever the width of their type.</summary>
public static class MessagePackPacker
{
    public static void PackNull(this WriteBuffer buffer) => buffer.Write((byte)0xc0);

    public static void Pack(this WriteBuffer buffer, bool value) => buffer.Write((byte)(value ? 0xc3 : 0xc2));

    /// <summary>
    /// The cases must stay in ascending order, since the first that fits wins: 127 is 7f, 200 is cc
    /// c8 and 256 is cd 01 00.
    /// </summary>
    public static void Pack(this WriteBuffer buffer, ulong value)
    {
        switch (value)
        {
            case <= 0x7f:
                buffer.Write((byte)value);
                break;
            case <= byte.MaxValue:
                Mark(buffer, 0xcc, 1)[0] = (byte)value;
                break;
            case <= ushort.MaxValue:
                BinaryPrimitives.WriteUInt16BigEndian(Mark(buffer, 0xcd, 2), (ushort)value);
                break;
            case <= uint.MaxValue:
                BinaryPrimitives.WriteUInt32BigEndian(Mark(buffer, 0xce, 4), (uint)value);
                break;
            default:
                BinaryPrimitives.WriteUInt64BigEndian(Mark(buffer, 0xcf, 8), value);
                break;
        }
    }

    public static void Pack(this WriteBuffer buffer, long value)
    {
        switch (value)
        {
            // Numbers from 0 up use the unsigned forms, which reach further: 200 takes two bytes
            // there, but would need three as a signed number.
            case >= 0:
                buffer.Pack((ulong)value);
                break;
            // The low byte is already the complete form: -1 is ff and -32 is e0. From -33 on a
            // marker is needed, which gives d0 df.
            case >= -32:
                buffer.Write((byte)value);
                break;
            case >= sbyte.MinValue:
                Mark(buffer, 0xd0, 1)[0] = (byte)value;
                break;
            case >= short.MinValue:
                BinaryPrimitives.WriteInt16BigEndian(Mark(buffer, 0xd1, 2), (short)value);
                break;
            case >= int.MinValue:
                BinaryPrimitives.WriteInt32BigEndian(Mark(buffer, 0xd2, 4), (int)value);
                break;
            default:
                BinaryPrimitives.WriteInt64BigEndian(Mark(buffer, 0xd3, 8), value);
                break;
        }
    }

    /// <summary>
    /// Takes five bytes for any value, as whole numbers aren't shortened: 1 is ca 3f 80 00 00.
    /// </summary>
    public static void Pack(this WriteBuffer buffer, float value) => BinaryPrimitives.WriteSingleBigEndian(Mark(buffer, 0xca, 4), value);

    public static void Pack(this WriteBuffer buffer, double value) => BinaryPrimitives.WriteDoubleBigEndian(Mark(buffer, 0xcb, 8), value);

    public static void Pack(this WriteBuffer buffer, string value)
    {
        // The length counts UTF-8 bytes and not characters: twenty "é" are 40 bytes and begin with
        // d9 28.
        var length = Encoding.UTF8.GetByteCount(value);
        // Only strings have a form with a one-byte length, so it is handled here and not in
        // PackLength.
        if (length > 31 && length <= byte.MaxValue)
        {
            Mark(buffer, 0xd9, 1)[0] = (byte)length;
        }
        else
        {
            PackLength(buffer, length, 0xa0, 31, 0xda);
        }

        Encoding.UTF8.GetBytes(value, buffer.Claim(length));
    }

    public static void Pack(this WriteBuffer buffer, IList values)
    {
        PackLength(buffer, values.Count, 0x90, 15, 0xdc);
        // The items are typed as object, so each goes through the overload that looks at the
        // runtime type.
        foreach (var value in values)
        {
            buffer.Pack(value);
        }
    }

    /// <summary>
    /// Each key is followed directly by its value, and the length counts pairs, not single items.
    /// </summary>
    public static void Pack(this WriteBuffer buffer, IDictionary values)
    {
        PackLength(buffer, values.Count, 0x80, 15, 0xde);
        foreach (DictionaryEntry entry in values)
        {
            buffer.Pack(entry.Key);
            buffer.Pack(entry.Value);
        }
    }

    /// <summary>Writes a value of any kind; what MessagePack doesn't know goes as text.</summary>
    public static void Pack(this WriteBuffer buffer, object? value)
    {
        // A string has no case of its own and reaches the default branch, where ToString returns
        // the string itself. A byte[] is an IList and is written as an array of numbers.
        switch (value)
        {
            case null:
                buffer.PackNull();
                break;
            case bool truth:
                buffer.Pack(truth);
                break;
            case float number:
                buffer.Pack(number);
                break;
            case double number:
                buffer.Pack(number);
                break;
            // Kept apart from the other whole numbers, because Convert.ToInt64 throws for anything
            // above long.MaxValue.
            case ulong number:
                buffer.Pack(number);
                break;
            case byte or sbyte or short or ushort or int or uint or long:
                buffer.Pack(Convert.ToInt64(value));
                break;
            case IList list:
                buffer.Pack(list);
                break;
            case IDictionary dictionary:
                buffer.Pack(dictionary);
                break;
            default:
                buffer.Pack(value.ToString() ?? "");
                break;
        }
    }

    /// <summary>Writes a bare number without a marker, highest byte first.</summary>
    public static void Write<T>(WriteBuffer buffer, T value)
        where T : IBinaryInteger<T> =>
        value.WriteBigEndian(buffer.Claim(value.GetByteCount()));

    public static void WriteByte(this WriteBuffer buffer, byte value) => buffer.Write(value);

    /// <summary>Writes a length in the marker itself, or in two or four bytes behind one of two markers that follow each other.</summary>
    private static void PackLength(WriteBuffer buffer, int length, byte shortMarker, int shortMaximum, byte marker)
    {
        // An array of 3 begins with 93, one of 16 with dc 00 10 and one of 70,000 with dd 00 01 11
        // 70.
        if (length <= shortMaximum)
        {
            buffer.Write((byte)(shortMarker + length));
        }
        else if (length <= ushort.MaxValue)
        {
            BinaryPrimitives.WriteUInt16BigEndian(Mark(buffer, marker, 2), (ushort)length);
        }
        else
        {
            BinaryPrimitives.WriteInt32BigEndian(Mark(buffer, (byte)(marker + 1), 4), length);
        }
    }

    /// <summary>
    /// Claims the marker and its value in one piece and returns the part behind the marker, which
    /// the caller has to fill completely.
    /// </summary>
    private static Span<byte> Mark(WriteBuffer buffer, byte marker, int size)
    {
        var bytes = buffer.Claim(size + 1);
        bytes[0] = marker;
        return bytes[1..];
    }
}
