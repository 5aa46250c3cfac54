namespace GeneratedCommon.Serialization;

/// <summary>Where the formats' calendar begins; no earlier date is stored.</summary>
public static class SerializerTime
{
    public static readonly DateTimeOffset Base = new(1900, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>The clock reading of <see cref="Base"/> on this device, against which dates without an offset are counted.</summary>
    public static readonly DateTime LocalBase = Base.LocalDateTime;
}
