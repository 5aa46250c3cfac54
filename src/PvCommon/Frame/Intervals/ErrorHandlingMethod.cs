namespace PvCommon.Timer;

/// <summary>What an interval update does after a failure.</summary>
public enum ErrorHandlingMethod
{
    Ignore = 0,
    Retry = 1,
    End = 2,
}
