using System.Numerics;
using Quarn;

namespace PvCommon.Support.Quarn;

public static class RectExtensions
{
    /// <summary>The nearest point inside the rectangle.</summary>
    public static Vector2 Clip(this Rect r, Vector2 v) => Vector2.Clamp(v, r.Min, r.Min + r.Size);
}
