namespace Pelvane.Drama.ViewModels;

/// <summary>Changes a scene over time, in milliseconds. A cancelled change stays where it is.</summary>
public interface IAnimationProvider
{
    Task MoveTo(Element element, int x, int y, int duration, CancellationToken ct);

    Task Resize(Element element, int width, int height, int duration, CancellationToken ct);

    Task Rotate(Element element, Rotation rotation, int duration, CancellationToken ct);

    Task Scale(Element element, double x, double y, int duration, CancellationToken ct);

    Task Fade(Element element, double opacity, int duration, CancellationToken ct);

    /// <summary>Fades the picture of a background, not its colour.</summary>
    Task Fade(Background background, double opacity, int duration, CancellationToken ct);

    Task Fade(Background background, Color color, int duration, CancellationToken ct);
}
