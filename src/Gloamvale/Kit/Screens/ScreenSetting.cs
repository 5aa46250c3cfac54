using System.Numerics;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>
/// Sizes of the screen. The engine fits every canvas and camera into the window by itself, so scenes are always as large as
/// the canvas.
/// </summary>
public sealed class ScreenSetting : QuarnBehaviour
{
    /// <summary>What stands behind the game, if anything.</summary>
    public QuarnObject? Wallpaper { get; init; }

    /// <summary>What everything is laid out for, in units.</summary>
    public Vector2 CanvasSize => Screen.ReferenceSize;

    public float CanvasAspectRatio => CanvasSize.X / CanvasSize.Y;

    /// <summary>In pixels.</summary>
    public Vector2 ScreenSize => Screen.Size;

    /// <summary>In pixels, when the program started.</summary>
    public Vector2 OriginalScreenSize { get; } = Screen.Size;

    /// <summary>Whether the screen started out at least as wide as a tablet's, three to four.</summary>
    public bool IsIpad => OriginalScreenSize.X / OriginalScreenSize.Y >= 0.75f;

    public float ScreenAspectRatio => ScreenSize.X / ScreenSize.Y;

    /// <summary>How much of the canvas the world's camera shows: all of it, in a window of any shape.</summary>
    public Vector2 ViewPortSize => Vector2.One;

    /// <summary>The part of the window that the game fills, in fractions of the window; the rest are bars.</summary>
    public static Rect CalcCameraRect()
    {
        var (part, whole) = (Screen.Viewport, Screen.Size);
        return new Rect(part.X / whole.X, part.Y / whole.Y, part.Width / whole.X, part.Height / whole.Y);
    }

    public void DisplayWallpaper(bool enabled) => Wallpaper?.ActiveSelf = enabled;
}
