namespace Quarn;

/// <summary>The time of the running frame loop. It moves in fixed steps, so a run comes out the same on every machine.</summary>
public static class Time
{
    public const int StepsPerSecond = 60;

    private static FrameClock _clock = new();
    private static bool _isRunning;

    public static int FrameCount => _clock.FrameCount;

    /// <summary>Seconds that the current frame adds to game time.</summary>
    public static float DeltaTime => _clock.DeltaTime;

    /// <summary>Seconds of one frame, whatever the time scale and speed.</summary>
    public static float UnscaledDeltaTime => 1f / StepsPerSecond;

    /// <summary>Seconds of game time, which stands still or runs faster with <see cref="TimeScale"/>.</summary>
    public static double GameTime => _clock.GameTime;

    /// <summary>Seconds since the loop started.</summary>
    public static double RealTime => _clock.Elapsed.TotalSeconds;

    /// <summary>
    /// How much faster frames follow each other than usual. Each adds as much game time as ever, so what counts in frames
    /// or game time comes out the same at every speed; with another <see cref="TimeScale"/> it may not.
    /// </summary>
    public static float Speed
    {
        get => _clock.Speed;
        set => _clock.Speed = value;
    }

    public static float TimeScale
    {
        get => _clock.TimeScale;
        set => _clock.TimeScale = value;
    }

    /// <summary>The local wall time at start plus the time of all frames since: it never jumps.</summary>
    public static DateTime Now => _clock.Now;

    /// <summary>Timers and delays that follow the frame loop; before a loop exists, those of the system.</summary>
    public static TimeProvider Provider => _isRunning ? _clock : TimeProvider.System;

    internal static void Use(FrameClock clock)
    {
        _clock = clock;
        _isRunning = true;
    }
}
