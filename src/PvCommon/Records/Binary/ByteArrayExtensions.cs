/*
 * Reads fixed-width numbers from a byte array at a given index, without moving any position. Bytes
 * behind the number are ignored, but an index that leaves fewer bytes than the number needs throws
 * an ArgumentOutOfRangeException.
 */
using System.Buffers.Binary;

namespace GeneratedCommon.Serialization.Binary;

/// <summary>Reads numbers whose highest byte comes first.</summary>
public static class ByteArrayExtensions
{
    /// <summary>
    /// The bytes FF FE give -2 here and 65534 in ReadUInt16.
    /// </summary>
    public static short ReadInt16(this byte[] data, int index) => BinaryPrimitives.ReadInt16BigEndian(data.AsSpan(index));

    public static ushort ReadUInt16(this byte[] data, int index) => BinaryPrimitives.ReadUInt16BigEndian(data.AsSpan(index));

    /// <summary>
    /// The bytes 00 00 01 02 give 258.
    /// </summary>
    public static int ReadInt32(this byte[] data, int index) => BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(index));

    public static uint ReadUInt32(this byte[] data, int index) => BinaryPrimitives.ReadUInt32BigEndian(data.AsSpan(index));

    public static long ReadInt64(this byte[] data, int index) => BinaryPrimitives.ReadInt64BigEndian(data.AsSpan(index));

    public static ulong ReadUInt64(this byte[] data, int index) => BinaryPrimitives.ReadUInt64BigEndian(data.AsSpan(index));

    public static float ReadSingle(this byte[] data, int index) => BinaryPrimitives.ReadSingleBigEndian(data.AsSpan(index));

    public static double ReadDouble(this byte[] data, int index) => BinaryPrimitives.ReadDoubleBigEndian(data.AsSpan(index));
}
