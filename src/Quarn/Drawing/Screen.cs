using System.Numerics;

namespace Quarn;

/// <summary>The window's size and the upright part of it that the game fills.</summary>
public static class Screen
{
    /// <summary>The size that everything is laid out for, in units.</summary>
    public static readonly Vector2 ReferenceSize = new(720, 1280);

    /// <summary>In pixels.</summary>
    public static Vector2 Size { get; set; } = ReferenceSize;

    /// <summary>The largest centred part of the reference shape, in whole pixels from the lower left corner.</summary>
    public static Rect Viewport
    {
        get
        {
            var scale = Scale;
            var size = ReferenceSize * scale;
            return new Rect(MathF.Round((Size.X - size.X) / 2), MathF.Round((Size.Y - size.Y) / 2), MathF.Round(size.X), MathF.Round(size.Y));
        }
    }

    /// <summary>Pixels per unit.</summary>
    public static float Scale => MathF.Min(Size.X / ReferenceSize.X, Size.Y / ReferenceSize.Y);

    /// <summary>How many pictures a second the window draws at most. The game makes its sixty steps all the same.</summary>
    public static int TargetFrameRate
    {
        get;
        set => field = value > 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "A frame rate must be above 0.");
    } = Time.StepsPerSecond;

    /// <summary>Whether so many steps are worth another picture.</summary>
    public static bool IsPictureDue(int undrawnSteps) => undrawnSteps >= (double)Time.StepsPerSecond / TargetFrameRate;

    /// <summary>Raised with the width and height in pixels that the program wants its window to have.</summary>
    public static event Action<int, int>? ResolutionRequested;

    /// <summary>Asks for a window of so many pixels, not for the full screen. <see cref="Size"/> follows with the next frame.</summary>
    public static void SetResolution(int width, int height) => ResolutionRequested?.Invoke(width, height);
}
