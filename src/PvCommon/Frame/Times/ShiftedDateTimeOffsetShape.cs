namespace PvCommon.Times;

/// <summary>Runs with another clock, ahead of it or behind.</summary>
public sealed class ShiftedDateTimeOffsetShape(IDateTimeOffsetShape baseDto, TimeSpan shift) : IDateTimeOffsetShape
{
    /// <summary>Starts at the target time.</summary>
    public ShiftedDateTimeOffsetShape(IDateTimeOffsetShape baseDto, DateTimeOffset target)
        : this(baseDto, target - baseDto.Now)
    {
    }

    public DateTimeOffset Now => baseDto.Now + shift;
}
