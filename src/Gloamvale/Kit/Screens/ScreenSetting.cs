using System.Numerics;

namespace Pelvane.Gloamvale;

/// <summary>
/// Sizes of the screen. The engine fits every canvas and camera into the window by itself, so scenes are always as large as
/// the canvas.
/// </summary>
public sealed class ScreenSetting : QuarnBehaviour
{
    /// <summary>The slimmest shape, width by height, that a centred panel takes.</summary>
    public const float HeightMaxSafeAreaAspectRatio = 375f / 734;

    /// <summary>The slimmest shape that a stretched panel takes.</summary>
    public const float HeightMaxAspectRatio = 375f / 812;

    /// <summary>The widest shape that a stretched panel takes.</summary>
    public const float WidthMaxAspectRatio = 3f / 4;

    private Vector2 _fittedSize;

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
    public bool IsIpad => OriginalScreenSize.X / OriginalScreenSize.Y >= WidthMaxAspectRatio;

    public float ScreenAspectRatio => ScreenSize.X / ScreenSize.Y;

    /// <summary>How much of the window's width and height the game fills.</summary>
    public Vector2 ViewPortSize { get; private set; }

    /// <summary>The part of the window that the game fills, in fractions of the window; the rest are bars.</summary>
    public static Rect CalcCameraRect()
    {
        var (part, whole) = (Screen.Viewport, Screen.Size);
        return new Rect(part.X / whole.X, part.Y / whole.Y, part.Width / whole.X, part.Height / whole.Y);
    }

    public void SetFps(int fps) => Screen.TargetFrameRate = fps;

    /// <summary>Catches up with the window if its size has changed.</summary>
    public void KeepAspectRatio()
    {
        if (_fittedSize != ScreenSize)
        {
            _fittedSize = ScreenSize;
            UpdateCameraRect();
        }
    }

    public void UpdateCameraRect() => ViewPortSize = CalcCameraRect().Size;

    public void DisplayWallpaper(bool enabled) => Wallpaper?.ActiveSelf = enabled;

    protected override void Awake() => KeepAspectRatio();

    protected override void Update() => KeepAspectRatio();
}
