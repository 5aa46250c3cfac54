using System.Numerics;

namespace Quarn;

/// <summary>Shows the elements below it, and lets pointers meet them, only within its own rectangle.</summary>
public sealed class Mask : QuarnBehaviour
{
    /// <summary>How far things may reach out to the sides, and up and down.</summary>
    public Vector2 Margin { get; init; }

    /// <summary>
    /// Stretched over the rectangle, it lets things be seen only where it is at least half opaque. Pointers don't mind it. Of
    /// several shapes above an element, the nearest one counts.
    /// </summary>
    public Sprite? Shape { get; set; }

    /// <summary>What can be seen, in the world.</summary>
    internal Rect Bounds
    {
        get
        {
            var bounds = RectTransform.WorldBounds;
            return Rect.FromCorners(bounds.Min - Margin, bounds.Min + bounds.Size + Margin);
        }
    }
}
