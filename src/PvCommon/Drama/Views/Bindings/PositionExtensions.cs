using System.Numerics;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Views.Quarn;

public static class PositionExtensions
{
    /// <summary>The engine's y grows upwards.</summary>
    public static Vector2 ToQuarnPosition(this Point point) => new((float)point.X, -(float)point.Y);

    public static Vector2 ToQuarnVector2(this Point point) => new((float)point.X, (float)point.Y);

    /// <summary>A point of an element of this size as a pivot, from (0, 0) lower left to (1, 1).</summary>
    public static Vector2 ToQuarnVector2(this Point point, double width, double height) => new((float)(point.X / width), 1 - (float)(point.Y / height));
}
