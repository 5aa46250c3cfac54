namespace PvCommon.Times;

/// <summary>Answers what time it is.</summary>
public interface IDateTimeOffsetShape
{
    DateTimeOffset Now { get; }
}
