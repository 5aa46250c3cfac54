using Quarn;

namespace PvCommon;

/// <summary>Makes waits, posts and animations work in a new world; the scene comes after it.</summary>
public static class Boot
{
    /// <summary>A world without a window.</summary>
    public static FrameLoop Start() => Start(new FrameLoop());

    /// <summary>
    /// Makes the calling thread the main thread: call it from synchronous code, step the loop there, and close the loop's
    /// world at the end.
    /// </summary>
    public static FrameLoop Start(FrameLoop loop)
    {
        // The order matters: the driver takes over the context, and what a scene wakes captures both.
        _ = QuarnSynchronizationContextUpdaterBehaviour.Instance;
        _ = TaskHelperBehaviour.Instance;
        return loop;
    }
}
