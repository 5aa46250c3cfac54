using System.Numerics;

namespace Quarn;

/// <summary>Shows the elements below it, and lets pointers meet them, only within its own rectangle.</summary>
public sealed class Mask : QuarnBehaviour
{
    /// <summary>How far things may reach out at the left and right.</summary>
    public float SideMargin { get; init; }

    /// <summary>What can be seen, in the world.</summary>
    internal Rect Bounds
    {
        get
        {
            var bounds = RectTransform.WorldBounds;
            var margin = new Vector2(SideMargin, 0);
            return Rect.FromCorners(bounds.Min - margin, bounds.Min + bounds.Size + margin);
        }
    }
}
