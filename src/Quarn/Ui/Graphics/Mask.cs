using System.Numerics;

namespace Quarn;

/// <summary>Shows the elements below it, and lets pointers meet them, only within its own rectangle.</summary>
public sealed class Mask : QuarnBehaviour
{
    /// <summary>How far things may reach out to the sides, and up and down.</summary>
    public Vector2 Margin { get; init; }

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
