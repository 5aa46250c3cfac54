/*
 * Takes values from the front of a ReadBuffer, which is passed by reference so that each read
 * moves it on. UnpackNumber serves typed reads; it handles some markers itself and leaves the
 * others to UnpackRareNumber. Unpack takes a value of any kind and calls itself through
 * UnpackArray and UnpackMap, which have the buffer check the announced count and the depth before
 * they read the parts.
 */
using System.Runtime.CompilerServices;
using GeneratedCommon.Collections;
using GeneratedCommon.Serialization;
using GeneratedCommon.Text;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Reads what <see cref="MessagePackPacker"/> writes.</summary>
public static class MessagePackUnpacker
{
    public static bool PeekNull(ref ReadBuffer b) => b.PeekByte() == Marker.Nil;

    public static byte PeekByte(ref ReadBuffer b) => b.PeekByte();

    /// <summary>A number, a truth value, or the empty number for nil.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Number UnpackNumber(ref ReadBuffer b) => b.ReadByte() switch
    {
        var small and (< Marker.SmallMap or >= Marker.SmallNegative) => new Number((sbyte)small),
        Marker.Nil => default,
        var truth and (Marker.False or Marker.True) => new Number(truth == Marker.True),
        Marker.UInt16 => new Number(b.ReadUInt16()),
        var marker => UnpackRareNumber(ref b, marker),
    };

    /// <summary>One whole value of any kind. Integers of up to one byte come as long.</summary>
    public static object? Unpack(ref ReadBuffer b)
    {
        var marker = b.ReadByte();
        // The first arms go up by marker, so an upper bound is enough: 0x93 fails < 0x90, passes <
        // 0xA0 and is an array of 0x93 - 0x90 = 3. For longer forms the distance from the one-byte
        // form tells ReadLength the width; arrays and maps have no such form, hence the + 1.
        // Integers are boxed by their form, so 200 comes as long, 300 as ushort and 70000 as uint.
        return marker switch
        {
            < Marker.SmallMap or >= Marker.SmallNegative => (long)(sbyte)marker,
            < Marker.SmallArray => UnpackMap(ref b, marker - Marker.SmallMap),
            < Marker.SmallString => UnpackArray(ref b, marker - Marker.SmallArray),
            < Marker.Nil => UnpackString(ref b, marker - Marker.SmallString),
            Marker.Nil => null,
            Marker.False or Marker.True => marker == Marker.True,
            >= Marker.Bytes8 and <= Marker.Bytes32 => UnpackBinary(ref b, ReadLength(ref b, marker - Marker.Bytes8)),
            Marker.Float => b.ReadSingle(),
            Marker.Double => b.ReadDouble(),
            Marker.UInt8 => (long)b.ReadByte(),
            Marker.UInt16 => b.ReadUInt16(),
            Marker.UInt32 => b.ReadUInt32(),
            Marker.UInt64 => b.ReadUInt64(),
            Marker.Int8 => (long)(sbyte)b.ReadByte(),
            Marker.Int16 => b.ReadInt16(),
            Marker.Int32 => b.ReadInt32(),
            Marker.Int64 => b.ReadInt64(),
            >= Marker.String8 and <= Marker.String32 => UnpackString(ref b, ReadLength(ref b, marker - Marker.String8)),
            Marker.Array16 or Marker.Array32 => UnpackArray(ref b, ReadLength(ref b, marker - Marker.Array16 + 1)),
            Marker.Map16 or Marker.Map32 => UnpackMap(ref b, ReadLength(ref b, marker - Marker.Map16 + 1)),
            _ => throw new FormatException($"No value begins with the byte {marker:x2}."),
        };
    }

    public static object?[] UnpackArray(ref ReadBuffer b, int len)
    {
        // Throws before the array is made if len is negative or above what is left. Counts share
        // one allowance: with 10 bytes left, 6 elements leave at most 4 for the lists inside them.
        var values = new object?[b.CheckCount(len)];
        // Leave has to follow once the elements are read, or later siblings would count as nested
        // in this one.
        b.Enter();
        for (var i = 0; i < len; i++)
        {
            values[i] = Unpack(ref b);
        }

        b.Leave();
        return values;
    }

    /// <summary>Entries whose key is no text are dropped.</summary>
    public static CompactDictionary<string, object?, StringEqualityComparer> UnpackMap(ref ReadBuffer b, int len)
    {
        var map = new CompactDictionary<string, object?, StringEqualityComparer>(b.CheckCount(len));
        b.Enter();
        for (var i = 0; i < len; i++)
        {
            // The key is read before the value, and both are read even if the entry is dropped, so
            // that the next one starts in the right place. Of {1: "a", "b": 2} only "b" stays.
            if ((Unpack(ref b), Unpack(ref b)) is (string key, var value))
            {
                map.Add(key, value);
            }
        }

        b.Leave();
        return map;
    }

    public static string UnpackString(ref ReadBuffer b, int len) => b.ReadString(len);

    public static byte[] UnpackBinary(ref ReadBuffer b, int len) => b.ReadBytes(len);

    public static void ThrowFormatException() => throw new FormatException();

    public static void ThrowInvalidOperationException() => throw new InvalidOperationException();

    /// <summary>
    /// The marker is already taken from the buffer here, and only the payload is left. The cast to
    /// sbyte keeps the sign: 0x9C becomes -100. The marker of a text or a list throws.
    /// </summary>
    private static Number UnpackRareNumber(ref ReadBuffer b, byte marker) => marker switch
    {
        Marker.Float => new Number(b.ReadSingle()),
        Marker.Double => new Number(b.ReadDouble()),
        Marker.UInt8 => new Number(b.ReadByte()),
        Marker.UInt32 => new Number(b.ReadUInt32()),
        Marker.UInt64 => new Number(b.ReadUInt64()),
        Marker.Int8 => new Number((sbyte)b.ReadByte()),
        Marker.Int16 => new Number(b.ReadInt16()),
        Marker.Int32 => new Number(b.ReadInt32()),
        Marker.Int64 => new Number(b.ReadInt64()),
        _ => throw new InvalidOperationException($"No number begins with the byte {marker:x2}."),
    };

    /// <summary>Reads a length of one byte, doubled so many times.</summary>
    private static int ReadLength(ref ReadBuffer b, int doublings) => doublings switch
    {
        0 => b.ReadByte(),
        1 => b.ReadUInt16(),
        _ => b.ReadInt32(),
    };
}
