/*
 * Moves elements, backgrounds and colours towards a goal. Apart from shaking, the methods note the
 * start and give Play a callback that blends start and goal by a share, where 1 is the goal; Play
 * calls it once or lets a FloatAnimation drive it. Shaking uses random offsets and a clock
 * instead.
 */
using System.Numerics;
using PvCommon;
using PvCommon.Timeline;

namespace Pelvane.Drama.ViewModels;

/// <summary>
/// Changes over time, in milliseconds; 0 changes at once. Each takes an object of its own and moves it in place. A cancelled
/// change stays where it is.
/// </summary>
public static class Animations
{
    /// <summary>
    /// Milliseconds between two jolts, so a shake of 160 has about ten.
    /// </summary>
    private const int ShakeStep = 16;

    public static Task MoveTo(this Element element, double x, double y, int duration, CancellationToken ct)
    {
        var (fromX, fromY) = (element.Position.X, element.Position.Y);
        // The fresh point keeps others that hold the former one from seeing it move, and an older
        // move still running now writes to a point the element no longer uses.
        var point = element.Position = new Point(fromX, fromY);
        return Play(duration, share => (point.X, point.Y) = (double.Lerp(fromX, x, share), double.Lerp(fromY, y, share)), ct);
    }

    public static Task Resize(this Element element, double width, double height, int duration, CancellationToken ct)
    {
        // A size that was never set starts at the goal, so the element takes its full size at once
        // instead of growing from nothing.
        var (fromWidth, fromHeight) = (element.Size?.Width ?? width, element.Size?.Height ?? height);
        var size = element.Size = new Size(fromWidth, fromHeight);
        return Play(duration, share => (size.Width, size.Height) = (double.Lerp(fromWidth, width, share), double.Lerp(fromHeight, height, share)), ct);
    }

    public static Task Rescale(this Element element, double scaleX, double scaleY, int duration, CancellationToken ct)
    {
        var (fromX, fromY) = (element.Scale.ScaleX, element.Scale.ScaleY);
        var scale = element.Scale = new Scale(fromX, fromY);
        return Play(duration, share => (scale.ScaleX, scale.ScaleY) = (double.Lerp(fromX, scaleX, share), double.Lerp(fromY, scaleY, share)), ct);
    }

    public static Task Rotate(this Element element, Quaternion rotation, int duration, CancellationToken ct)
    {
        var from = element.Rotation;
        return Play(duration, share => element.Rotation = share == 1 ? rotation : Quaternion.Lerp(from, rotation, share), ct);
    }

    public static Task Fade(this Element element, double opacity, int duration, CancellationToken ct)
    {
        var from = element.Opacity;
        return Play(duration, share => element.Opacity = double.Lerp(from, opacity, share), ct);
    }

    /// <summary>Fades the picture of a background, not its colour.</summary>
    public static Task Fade(this Background background, double opacity, int duration, CancellationToken ct)
    {
        var from = background.Opacity;
        return Play(duration, share => background.Opacity = double.Lerp(from, opacity, share), ct);
    }

    public static Task Fade(this Background background, Color color, int duration, CancellationToken ct)
    {
        // Without a colour the fade starts from the goal's own hue at alpha 0, so only the alpha
        // moves: from none to (255, 10, 20, 30), the halfway colour is (127, 10, 20, 30).
        var from = new Color(background.Color ?? new Color(0, color.R, color.G, color.B));
        // A second copy, since the start has to stay fixed while this one changes.
        var shown = background.Color = new Color(from);
        return Play(duration, share =>
        {
            shown.A = Mix(from.A, color.A, share);
            shown.R = Mix(from.R, color.R, share);
            shown.G = Mix(from.G, color.G, share);
            shown.B = Mix(from.B, color.B, share);
        }, ct);
    }

    /// <summary>Fades a colour itself.</summary>
    public static Task Fade(this Color color, byte alpha, int duration, CancellationToken ct)
    {
        // No copy is made here: whoever shares this colour object sees it fade, so the caller
        // should own it.
        var from = color.A;
        return Play(duration, share => color.A = Mix(from, alpha, share), ct);
    }

    /// <summary>
    /// Jitters a point within a square around its place. Each step takes back the one before, so that several at once, or a
    /// cancelled one, leave the point where it belongs.
    /// </summary>
    public static async Task ShakeAsync(this Point point, double distance, int duration, CancellationToken ct)
    {
        // The offset that this shake has added to the point so far.
        var (x, y) = (0d, 0d);
        var end = TaskHelperBehaviour.Instance.Now.AddMilliseconds(duration);
        while (TaskHelperBehaviour.Instance.Now < end && !ct.IsCancellationRequested)
        {
            // Half the distance to either side: 10 gives offsets from -5 to just under 5.
            Move((Random.Shared.NextDouble() - 0.5) * distance, (Random.Shared.NextDouble() - 0.5) * distance);
            await TaskHelper.Delay(ShakeStep, ct);
        }

        // Takes the last offset out again.
        Move(0, 0);

        // Swaps this shake's old offset for the new one and leaves other changes to the point
        // alone: from 100, offsets 3, -2 and 0 give 103, 98 and 100.
        void Move(double newX, double newY)
        {
            (point.X, point.Y) = (point.X + newX - x, point.Y + newY - y);
            (x, y) = (newX, newY);
        }
    }

    /// <summary>
    /// The difference is an int, so it may be negative: 200 to 100 at 0.25 gives 175. Fractions are
    /// cut off.
    /// </summary>
    private static byte Mix(byte from, byte to, float share) => (byte)(from + (to - from) * share);

    private static Task Play(int duration, Action<float> show, CancellationToken ct)
    {
        // Shows the goal before returning, so callers may rely on it without awaiting.
        if (duration == 0)
        {
            show(1);
            return Task.CompletedTask;
        }

        var timeline = new FloatAnimation { To = 1, Duration = new Duration(duration) };
        return timeline.StartAsync(() => show(timeline.Value), ct);
    }
}
