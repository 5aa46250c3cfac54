using System.Numerics;

namespace Pelvane.Gloamvale;

/// <summary>
/// Keeps a panel between the slimmest and the widest shape that screens are laid out for, whenever the window changes. It is
/// for a panel whose parent has the window's shape. Without a <see cref="ScreenSetting"/> above it, it does nothing.
/// </summary>
public sealed class KeepAspectRatio : QuarnBehaviour
{
    private static readonly Vector2 Middle = new(0.5f);

    private Vector2 _lastScreenSize;

    public ScreenSetting? GetScreenSetting() => Object.GetComponentInParent<ScreenSetting>();

    /// <summary>Gives a centred panel its size, and any other its anchors.</summary>
    public void Apply()
    {
        _lastScreenSize = Screen.Size;
        if (RectTransform.AnchorMin == Middle && RectTransform.AnchorMax == Middle)
        {
            ApplySize(_lastScreenSize);
        }
        else
        {
            ApplyAnchor(_lastScreenSize);
        }
    }

    /// <summary>As wide as the canvas, and higher than it on a slim screen.</summary>
    public void ApplySize(Vector2 screenSize)
    {
        if (GetScreenSetting() is { } setting)
        {
            var aspect = Math.Clamp(screenSize.X / screenSize.Y, ScreenSetting.HeightMaxSafeAreaAspectRatio, setting.CanvasAspectRatio);
            RectTransform.SizeDelta = new Vector2(setting.CanvasSize.X, setting.CanvasSize.X / aspect);
        }
    }

    public void ApplyAnchor(Vector2 screenSize)
    {
        if (GetScreenSetting() is not null)
        {
            GetAnchor(screenSize, out var anchorMin, out var anchorMax);
            (RectTransform.AnchorMin, RectTransform.AnchorMax) = (anchorMin, anchorMax);
        }
    }

    /// <summary>The largest centred part of a screen that has an allowed shape, in fractions of the screen.</summary>
    public static void GetAnchor(Vector2 screenSize, out Vector2 anchorMin, out Vector2 anchorMax)
    {
        var used = Vector2.Min(screenSize, new Vector2(screenSize.Y * ScreenSetting.WidthMaxAspectRatio, screenSize.X / ScreenSetting.HeightMaxAspectRatio));
        anchorMin = (screenSize - used) / 2 / screenSize;
        anchorMax = Vector2.One - anchorMin;
    }

    protected override void Awake() => Apply();

    protected override void Update()
    {
        if (_lastScreenSize != Screen.Size)
        {
            Apply();
        }
    }
}
