namespace Quarn;

/// <summary>Waits for game time to pass, at least one frame.</summary>
public sealed class WaitForSeconds(float seconds) : IWait
{
    // A tenth of a second is six frames, though 0.1f is a little more than a tenth.
    private const double Tolerance = 0.0001;

    private readonly double _end = Time.GameTime + seconds - Tolerance;

    public bool IsWaiting => Time.GameTime < _end;
}
