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

    public float ScreenAspectRatio => ScreenSize.X / ScreenSize.Y;

    /// <summary>How much of the canvas the world's camera shows: all of it, in a window of any shape.</summary>
    public Vector2 ViewPortSize => Vector2.One;

    public void DisplayWallpaper(bool enabled) => Wallpaper?.ActiveSelf = enabled;
}
