namespace Quarn;

/// <summary>Where in a frame a component's update runs.</summary>
public enum FramePhase
{
    /// <summary>Before input is handed out: callbacks posted to the main thread.</summary>
    Posted,

    Update,

    /// <summary>After all ordinary updates: waits and animations.</summary>
    Driver,
}
