/*
 * Decodes MessagePack values by the marker byte that starts each one. UnpackNumber and
 * UnpackString throw on markers they don't know, while Unpack takes what comes and recurses
 * through UnpackArray and UnpackMap, passing the depth along. The overloads with a length or count
 * expect that the caller has already read the marker and the size. They share the caller's
 * ReadBuffer by reference, so reading moves the caller's position too.
 */
using System.Text;

namespace GeneratedCommon.Serialization.Binary;

/// <summary>Reads single MessagePack values.</summary>
public static class MessagePackUnpacker
{
    /// <summary>
    /// Bounds the recursion, since .NET can't catch a stack overflow. The outermost value is at
    /// depth 0, so depth 64 is still read and 65 throws.
    /// </summary>
    private const int MaxDepth = 64;

    public static Number UnpackNumber(this ref ReadBuffer data)
    {
        var marker = data.ReadByte();
        return marker <= 0x7f ? new((sbyte)marker) : UnpackLongNumber(ref data, marker);
    }

    private static Number UnpackLongNumber(ref ReadBuffer data, byte marker)
    {
        // Markers from 0xe0 are the negative number itself: 0xff is -1 and 0xe0 is -32. Nil gives
        // the default Number, and false and true are accepted too.
        return marker switch
        {
            >= 0xe0 => new((sbyte)marker),
            0xc0 => default,
            0xc2 or 0xc3 => new(marker == 0xc3),
            0xca => new(data.ReadSingle()),
            0xcb => new(data.ReadDouble()),
            0xcc => new(data.ReadByte()),
            0xcd => new(data.ReadUInt16()),
            0xce => new(data.ReadUInt32()),
            0xcf => new(data.ReadUInt64()),
            0xd0 => new((sbyte)data.ReadByte()),
            0xd1 => new(data.ReadInt16()),
            0xd2 => new(data.ReadInt32()),
            0xd3 => new(data.ReadInt64()),
            _ => throw new InvalidOperationException($"There is no number at byte {data.Offset - 1}, but the marker {marker:x2}."),
        };
    }

    /// <summary>Reads text or nil; anything else is refused before its contents are read.</summary>
    public static string? UnpackString(this ref ReadBuffer data)
    {
        var marker = data.ReadByte();
        // The low five bits of a short text's marker are its length: 0xa5 & 0x1f is 5. A 32-bit
        // length above int.MaxValue turns negative, which ReadBuffer refuses because it compares
        // lengths unsigned.
        return marker switch
        {
            0xc0 => null,
            >= 0xa0 and <= 0xbf => data.UnpackString(marker & 0x1f),
            0xd9 => data.UnpackString(data.ReadByte()),
            0xda => data.UnpackString(data.ReadUInt16()),
            0xdb => data.UnpackString(data.ReadInt32()),
            _ => throw new InvalidCastException($"There is no text at byte {data.Offset - 1}, but the marker {marker:x2}."),
        };
    }

    public static string UnpackString(this ref ReadBuffer data, int length) => data.ReadString(Encoding.UTF8, length);

    public static byte[] UnpackBinary(this ref ReadBuffer data, int length) => data.ReadBytes(length);

    public static object?[] UnpackArray(this ref ReadBuffer data, int count) => UnpackArray(ref data, count, 0);

    /// <summary>Reads a map by its names; entries whose key isn't text are dropped.</summary>
    public static Dictionary<string, object?> UnpackMap(this ref ReadBuffer data, int count) => UnpackMap(ref data, count, 0);

    /// <summary>Reads a value of any kind; null for nil and for the kinds that no format of ours uses.</summary>
    public static object? Unpack(this ref ReadBuffer data) => Unpack(ref data, 0);

    private static object? Unpack(ref ReadBuffer data, int depth)
    {
        if (depth > MaxDepth)
        {
            throw new FormatException($"The data at byte {data.Offset} are nested more than {MaxDepth} levels deep.");
        }

        // ReadBuffer is a struct, so this copy keeps the position before the marker. UnpackString
        // and UnpackNumber read the marker themselves and need it back.
        var start = data;
        var marker = data.ReadByte();
        switch (marker)
        {
            case (>= 0xa0 and <= 0xbf) or 0xd9 or 0xda or 0xdb:
                data = start;
                return data.UnpackString();
            case 0xc4:
                return data.ReadBytes(data.ReadByte());
            case 0xc5:
                return data.ReadBytes(data.ReadUInt16());
            case 0xc6:
                return data.ReadBytes(data.ReadInt32());
            case >= 0x90 and <= 0x9f:
                return UnpackArray(ref data, marker & 0xf, depth);
            case 0xdc:
                return UnpackArray(ref data, data.ReadUInt16(), depth);
            case 0xdd:
                return UnpackArray(ref data, data.ReadInt32(), depth);
            case >= 0x80 and <= 0x8f:
                return UnpackMap(ref data, marker & 0xf, depth);
            case 0xde:
                return UnpackMap(ref data, data.ReadUInt16(), depth);
            case 0xdf:
                return UnpackMap(ref data, data.ReadInt32(), depth);
            case 0xc1 or (>= 0xc7 and <= 0xc9) or (>= 0xd4 and <= 0xd8):
                return null;
            default:
                data = start;
                var number = data.UnpackNumber();
                // Numbers typed _byte or _sbyte come out as a boxed long, the others as ToValue
                // gives them.
                return number.Type is NumberType._byte or NumberType._sbyte ? (long)number : number.ToValue();
        }
    }

    private static object?[] UnpackArray(ref ReadBuffer data, int count, int depth)
    {
        // CheckCount throws before the array is allocated, also for a count that ReadInt32 made
        // negative.
        var values = new object?[data.CheckCount(count)];
        for (var i = 0; i < count; i++)
        {
            values[i] = Unpack(ref data, depth + 1);
        }

        return values;
    }

    private static Dictionary<string, object?> UnpackMap(ref ReadBuffer data, int count, int depth)
    {
        var values = new Dictionary<string, object?>(data.CheckCount(count));
        for (var i = 0; i < count; i++)
        {
            // Key and value are both read before the key is judged, so a dropped entry is still
            // consumed and the next one starts at its own key.
            var key = Unpack(ref data, depth + 1);
            var value = Unpack(ref data, depth + 1);
            if (key is string name)
            {
                // Of entries with the same name, the first wins and later ones raise no error.
                values.TryAdd(name, value);
            }
        }

        return values;
    }
}
