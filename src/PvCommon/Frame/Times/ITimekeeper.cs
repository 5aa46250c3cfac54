namespace PvCommon.Times;

/// <summary>Answers how much time has passed.</summary>
public interface ITimekeeper
{
    ElapsedTime Elapsed { get; }
}
