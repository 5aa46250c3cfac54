/*
 * Puts values into a WriteBuffer as a marker and, where needed, a payload. Integers outside the
 * one-byte range get their width from PackWide, and Mark writes both parts. Texts and collections
 * put their length first, through WriteStringLength and WriteCount. The overload for object sorts
 * a value by its runtime type and calls itself for the parts. MessagePackUnpacker relies on these
 * forms, so both have to change together.
 */
using System.Collections;
using System.Runtime.CompilerServices;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Writes each value in its smallest form: MessagePack's markers, but little-endian, and texts as UTF-16.</summary>
public static class MessagePackPacker
{
    public static void PackNull(ref WriteBuffer b) => b.Write(Marker.Nil);

    public static void Pack(ref WriteBuffer b, bool x) => b.Write(x ? Marker.True : Marker.False);

    /// <summary>The form depends only on the value, so this serves all narrower integers too.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void Pack(ref WriteBuffer b, long x)
    {
        // Such a number is its own marker: 127 is 0x7F, -1 is 0xFF and -32 is 0xE0.
        if (x is >= -32 and <= sbyte.MaxValue)
        {
            b.Write((byte)x);
        }
        else
        {
            PackWide(ref b, x);
        }
    }

    public static void Pack(ref WriteBuffer b, ulong x)
    {
        // Goes through the signed overload, so that 5 takes one byte whichever type it came from.
        if (x <= long.MaxValue)
        {
            Pack(ref b, (long)x);
        }
        else
        {
            Mark(ref b, Marker.UInt64, x);
        }
    }

    public static void Pack(ref WriteBuffer b, float x) => Mark(ref b, Marker.Float, x);

    public static void Pack(ref WriteBuffer b, double x) => Mark(ref b, Marker.Double, x);

    public static void Pack(ref WriteBuffer b, string x)
    {
        // In bytes, not characters: "abc" has 6 and begins with 0xA6.
        WriteStringLength(ref b, x.Length * sizeof(char));
        b.Write(x);
    }

    /// <summary>Numbers, texts, lists and dictionaries as what they are; anything else as its text.</summary>
    public static void Pack(ref WriteBuffer b, object? o)
    {
        // Throws while there is still stack left, so a list that contains itself ends in an
        // exception and not in a crash.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        switch (o)
        {
            case null: PackNull(ref b); break;
            case bool x: Pack(ref b, x); break;
            case sbyte or byte or short or ushort or int or uint or long: Pack(ref b, Convert.ToInt64(o)); break;
            case ulong x: Pack(ref b, x); break;
            case float x: Pack(ref b, x); break;
            case double x: Pack(ref b, x); break;
            // Has to come before ICollection, which an IDictionary is too, or it would be written
            // as a list of entries.
            case IDictionary map:
                WriteCount(ref b, map.Count, Marker.SmallMap, Marker.Map16);
                foreach (DictionaryEntry entry in map)
                {
                    Pack(ref b, entry.Key);
                    Pack(ref b, entry.Value);
                }

                break;
            case IEnumerable<KeyValuePair<string, object?>> map:
                // What the reader makes of a map.
                WriteCount(ref b, map.Count(), Marker.SmallMap, Marker.Map16);
                foreach (var (key, value) in map)
                {
                    Pack(ref b, key);
                    Pack(ref b, value);
                }

                break;
            // Takes an array of bytes as well, as a list of numbers. Other sequences that are no
            // ICollection fall to the last case and become their ToString text.
            case ICollection list:
                WriteCount(ref b, list.Count, Marker.SmallArray, Marker.Array16);
                foreach (var item in list)
                {
                    Pack(ref b, item);
                }

                break;
            default: Pack(ref b, o.ToString() ?? ""); break;
        }
    }

    /// <param name="b">Where to write.</param>
    /// <param name="len">In bytes.</param>
    public static void WriteStringLength(ref WriteBuffer b, int len)
    {
        // 40 bytes give 0xD9 0x28. From 256 on the marker is String8 + 1, with a 16-bit length, or
        // the one after it.
        switch (len)
        {
            case < 32: b.Write((byte)(Marker.SmallString + len)); break;
            case <= byte.MaxValue: Mark(ref b, Marker.String8, (byte)len); break;
            default: WriteWideCount(ref b, len, Marker.String8 + 1); break;
        }
    }

    public static void WriteByte(ref WriteBuffer b, byte x) => b.Write(x);

    /// <summary>Without a marker.</summary>
    public static void Write<T>(ref WriteBuffer b, T x)
        where T : unmanaged => b.Write(x);

    private static void PackWide(ref WriteBuffer b, long x)
    {
        // The order matters, since each case relies on those above it. Pack keeps -32 to 127 away,
        // so the case from 0 on gets only 128 to 255. 200 becomes 0xCC 0xC8, 300 becomes 0xCD 0x2C
        // 0x01 and -100 becomes 0xD0 0x9C.
        switch (x)
        {
            case > uint.MaxValue: Mark(ref b, Marker.UInt64, x); break;
            case > ushort.MaxValue: Mark(ref b, Marker.UInt32, (uint)x); break;
            case > byte.MaxValue: Mark(ref b, Marker.UInt16, (ushort)x); break;
            case >= 0: Mark(ref b, Marker.UInt8, (byte)x); break;
            case >= sbyte.MinValue: Mark(ref b, Marker.Int8, (sbyte)x); break;
            case >= short.MinValue: Mark(ref b, Marker.Int16, (short)x); break;
            case >= int.MinValue: Mark(ref b, Marker.Int32, (int)x); break;
            default: Mark(ref b, Marker.Int64, x); break;
        }
    }

    private static void WriteCount(ref WriteBuffer b, int count, byte small, byte wide)
    {
        if (count < 16)
        {
            b.Write((byte)(small + count));
        }
        else
        {
            WriteWideCount(ref b, count, wide);
        }
    }

    private static void WriteWideCount(ref WriteBuffer b, int count, byte marker16)
    {
        if (count <= ushort.MaxValue)
        {
            Mark(ref b, marker16, (ushort)count);
        }
        else
        {
            Mark(ref b, (byte)(marker16 + 1), count);
        }
    }

    /// <summary>
    /// The type of the payload sets how many bytes follow, so the casts in the callers have to
    /// match the marker, or the reader loses its place.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Mark<T>(ref WriteBuffer b, byte marker, T payload)
        where T : unmanaged
    {
        b.Write(marker);
        b.Write(payload);
    }
}
