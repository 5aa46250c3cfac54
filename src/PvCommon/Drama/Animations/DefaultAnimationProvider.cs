using Pelvane.Drama.ViewModels;
using PvCommon.Timeline;

namespace Pelvane.Drama.Player;

/// <summary>Changes everything at an even pace.</summary>
public sealed class DefaultAnimationProvider : IAnimationProvider
{
    public Task MoveTo(Element element, int x, int y, int duration, CancellationToken ct) =>
        Play(new PointAnimation { From = element.Position, To = new Point(x, y) }, duration, point => element.Position = point, ct);

    /// <summary>An element without a size has the new one at once.</summary>
    public Task Resize(Element element, int width, int height, int duration, CancellationToken ct)
    {
        var goal = new Size(width, height);
        return Play(new SizeAnimation { From = element.Size ?? goal, To = goal }, duration, size => element.Size = size, ct);
    }

    public Task Rotate(Element element, Rotation rotation, int duration, CancellationToken ct) =>
        Play(new RotationAnimation { From = Blendable(element.Rotation), To = Blendable(rotation) }, duration, turn => element.Rotation = turn, ct);

    public Task Scale(Element element, double x, double y, int duration, CancellationToken ct) =>
        Play(new ScaleAnimation { From = element.Scale, To = new Scale(x, y) }, duration, scale => element.Scale = scale, ct);

    public Task Fade(Element element, double opacity, int duration, CancellationToken ct) =>
        Play(new DoubleAnimation { From = element.Opacity, To = opacity }, duration, value => element.Opacity = value, ct);

    public Task Fade(Background background, double opacity, int duration, CancellationToken ct) =>
        Play(new DoubleAnimation { From = background.Opacity, To = opacity }, duration, value => background.Opacity = value, ct);

    /// <summary>On a background without a colour, the new one fades in.</summary>
    public Task Fade(Background background, Color color, int duration, CancellationToken ct) =>
        Play(new ColorAnimation { From = background.Color ?? new Color(color) { A = 0 }, To = color }, duration, value => background.Color = value, ct);

    private static RotationQuaternion Blendable(Rotation rotation) => rotation as RotationQuaternion ?? new(rotation.ToQuaternion());

    private static Task Play<T>(ValueAnimation<T> timeline, int duration, Action<T> show, CancellationToken ct)
        where T : new()
    {
        timeline.Duration = new Duration(duration);
        return timeline.StartAsync(
            () =>
            {
                // Progress is announced before the timeline has moved its object, which no view may see in its first state.
                (timeline as InPlaceAnimation<T>)?.Interpolate();
                show(timeline.Value);
            },
            ct);
    }
}
