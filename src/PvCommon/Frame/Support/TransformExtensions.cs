/*
 * Destroys the children of a transform, or waits for one by looking again each frame.
 */
using Quarn;

namespace PvCommon.Support.Quarn;

public static class TransformExtensions
{
    public static void DestroyChildren(this Transform t)
    {
        // Works on a copy of the list, since destroying a child may change the original during the
        // loop.
        foreach (var child in t.Children.ToArray())
        {
            child.Object.Destroy();
        }
    }

    /// <summary>Waits until there is a child of that name.</summary>
    public static async Task<Transform> FindChildAsync(this Transform transform, string name, CancellationToken ct)
    {
        while (true)
        {
            ct.ThrowIfCancellationRequested();
            if (transform.Find(name) is { } child)
            {
                return child;
            }

            // Waits without the token; a cancellation is noticed at the top of the loop, after
            // this frame.
            await TaskHelper.DelayFrame(1, CancellationToken.None);
        }
    }
}
