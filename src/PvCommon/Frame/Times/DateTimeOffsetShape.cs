namespace PvCommon.Times;

/// <summary>The real time, which goes on while frames stand still.</summary>
public sealed class DateTimeOffsetShape : IDateTimeOffsetShape
{
    public DateTimeOffset Now => DateTimeOffset.Now;
}
