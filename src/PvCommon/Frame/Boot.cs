using Quarn;

namespace PvCommon;

/// <summary>Opens an empty world in which waits, posts and animations work; the scene comes after it.</summary>
public static class Boot
{
    /// <summary>
    /// Makes the calling thread the main thread: call it from synchronous code, step the loop there, and close the loop's
    /// world at the end.
    /// </summary>
    public static FrameLoop Start()
    {
        var loop = new FrameLoop();

        // The order matters: the driver takes over the context, and what a scene wakes captures both.
        _ = QuarnSynchronizationContextUpdaterBehaviour.Instance;
        _ = TaskHelperBehaviour.Instance;
        return loop;
    }
}
