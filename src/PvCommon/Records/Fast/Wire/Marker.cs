/*
 * Names the marker bytes that MessagePackPacker writes and MessagePackUnpacker tells apart by
 * range. Both calculate with them, so their order and distances are part of the format.
 */
namespace GeneratedCommon.Perf.Serialization;

/// <summary>The byte before a value. Each form for twice as wide a length or number is the next byte up.</summary>
internal static class Marker
{
    /// <summary>
    /// The count, up to 15, is added to it: three entries give 0x83.
    /// </summary>
    public const byte SmallMap = 0x80;
    public const byte SmallArray = 0x90;
    /// <summary>
    /// Leaves room for 32 lengths, 0 to 31 bytes.
    /// </summary>
    public const byte SmallString = 0xA0;
    public const byte Nil = 0xC0;
    public const byte False = 0xC2;
    public const byte True = 0xC3;
    public const byte Bytes8 = 0xC4;
    public const byte Bytes32 = 0xC6;
    public const byte Float = 0xCA;
    public const byte Double = 0xCB;
    public const byte UInt8 = 0xCC;
    public const byte UInt16 = 0xCD;
    public const byte UInt32 = 0xCE;
    public const byte UInt64 = 0xCF;
    public const byte Int8 = 0xD0;
    public const byte Int16 = 0xD1;
    public const byte Int32 = 0xD2;
    public const byte Int64 = 0xD3;
    public const byte String8 = 0xD9;
    public const byte String32 = 0xDB;
    public const byte Array16 = 0xDC;
    public const byte Array32 = 0xDD;
    public const byte Map16 = 0xDE;
    public const byte Map32 = 0xDF;
    /// <summary>
    /// As a signed byte this is -32, and 0xFF is -1.
    /// </summary>
    public const byte SmallNegative = 0xE0;
}
