/*
 * Collects the field types in one record: plain values beside their optional forms, enums, dates,
 * aliases, structs, and arrays of values, strings and records. The optional twins allow an unset
 * value to be told from a default one.
 */
using GeneratedCommon;
using GeneratedCommon.CommonTypes;

namespace PvCommon.Tests.Records;

/// <summary>One field of every kind that records use.</summary>
[Record]
public sealed partial class Everything
{
    [Field(0)] public double Double { get; set; }

    [Field(1)] public float? Float { get; set; }

    [Field(2)] public long Long { get; set; }

    [Field(3)] public byte Byte { get; set; }

    [Field(4)] public SellingType Type { get; set; }

    [Field(5)] public SellingType? OptionalType { get; set; }

    [Field(6)] public DateTimeOffset Date { get; set; }

    [Field(7)] public DateTimeOffset? OptionalDate { get; set; }

    [Field(8)] public ItemId Item { get; set; }

    [Field(9)] public ItemId? OptionalItem { get; set; }

    [Field(10)] public Color Color { get; set; }

    [Field(11)] public Color? OptionalColor { get; set; }

    [Field(12)] public string? Text { get; set; }

    [Field(13)] public int[]? Numbers { get; set; }

    [Field(14)] public bool[]? Truths { get; set; }

    /// <summary>
    /// A byte array appears in JSON as a list of numbers, as JsonRecordTests shows, not as encoded
    /// text.
    /// </summary>
    [Field(15)] public byte[]? Bytes { get; set; }

    [Field(16)] public string?[]? Texts { get; set; }

    [Field(17)] public ItemId[]? Items { get; set; }

    [Field(18)] public SellingType[]? Types { get; set; }

    [Field(19)] public TimeSpan Duration { get; set; }

    [Field(20)] public Item?[]? Records { get; set; }

    /// <summary>
    /// The alias is a struct over string, so the property itself is never null, even when unset.
    /// </summary>
    [Field(21)] public ItemName Name { get; set; }
}
