using System.Collections;

namespace InGame;

public static class KinemoraExtensions
{
    /// <summary>Stands for the end of a clip where a frame is asked for.</summary>
    public const int LastFrame = -1;

    /// <summary>Waits until the animation ends or has reached a frame, however long that takes.</summary>
    public static IEnumerator WaitAnimation(this KinemoraRoot root, int frameCount = LastFrame)
    {
        while (root.IsPlaying && !root.HasReached(frameCount))
        {
            yield return null;
        }
    }

    internal static bool HasReached(this KinemoraRoot root, int frameCount) =>
        frameCount != LastFrame && root.CurrentFrame >= frameCount;
}
