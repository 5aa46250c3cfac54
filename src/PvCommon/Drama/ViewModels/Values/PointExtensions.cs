using PvCommon;
using Quarn;

namespace Pelvane.Drama.ViewModels;

public static class PointExtensions
{
    /// <summary>
    /// Jitters a point within a square around its place, with a delay between the steps; times are in milliseconds. Each step
    /// takes back the one before, so that several shakes at once, or a cancelled one, leave the point where it belongs.
    /// </summary>
    public static async Task ShakeAsync(this Point point, double distance, int duration, int delay, CancellationToken ct)
    {
        var (x, y) = (0d, 0d);
        var end = TaskHelperBehaviour.Instance.Now.AddMilliseconds(duration);
        while (TaskHelperBehaviour.Instance.Now < end && !ct.IsCancellationRequested)
        {
            Move((CosmeticRandom.Shared.NextDouble() - 0.5) * distance, (CosmeticRandom.Shared.NextDouble() - 0.5) * distance);

            // The clock stands still within a frame, so a step without a wait would never end.
            await TaskHelper.Delay(Math.Max(delay, 1), ct);
        }

        Move(0, 0);

        void Move(double newX, double newY)
        {
            (point.X, point.Y) = (point.X + newX - x, point.Y + newY - y);
            (x, y) = (newX, newY);
        }
    }
}
