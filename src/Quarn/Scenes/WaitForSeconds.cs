namespace Quarn;

/// <summary>Waits for game time, or real time, to pass, at least one frame.</summary>
public sealed class WaitForSeconds(float seconds, bool isRealTime = false) : IWait
{
    // A tenth of a second is six frames, though 0.1f is a little more than a tenth.
    private const double Tolerance = 0.0001;

    private readonly double _end = Now(isRealTime) + seconds - Tolerance;

    public bool IsWaiting => Now(isRealTime) < _end;

    private static double Now(bool isRealTime) => isRealTime ? Time.RealTime : Time.GameTime;
}
