namespace InGame;

/// <summary>Values that only the development tools change.</summary>
public static class DebugConfig
{
    public static int ViewCols { get; set; } = Config.ViewCols;

    /// <summary>How far above the middle of the view the followed character stands, in pixels of a tile.</summary>
    public static int CameraOffsetY { get; set; } = 70;

    /// <summary>Speed of time in percent.</summary>
    public static int SlowMotion { get; set; } = 100;

    /// <summary>Hundredths of a second added to each walking step.</summary>
    public static int WalkSpeedCorrection { get; set; }
}
