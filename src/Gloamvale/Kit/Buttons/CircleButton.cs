using System.Numerics;

namespace Pelvane.Gloamvale.UI;

/// <summary>A round button: its corners let pointers through.</summary>
public sealed class CircleButton : ButtonBase, IHitFilter
{
    /// <summary>The radius that pointers meet; 0 for the whole rectangle.</summary>
    public float Distance { get; init; }

    public bool IsHit(Vector2 point) =>
        Distance == 0 || (Object.RectTransform.ToLocal(point) is { } local && Vector2.Distance(local, Object.RectTransform.Rect.Center) <= Distance);
}
