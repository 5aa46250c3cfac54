namespace PvCommon.Times;

/// <summary>Stands still until it is set.</summary>
public sealed class FixedDateTimeOffsetShape(DateTimeOffset now) : IDateTimeOffsetShape
{
    public DateTimeOffset Now { get; private set; } = now;

    public void Seek(DateTimeOffset now) => Now = now;
}
