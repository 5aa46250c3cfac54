using System.Numerics;

namespace Quarn;

internal static class AlignmentExtensions
{
    /// <summary>The place as shares of width and height, from (0, 0) lower left to (1, 1).</summary>
    public static Vector2 ToShare(this Alignment alignment) => new((int)alignment % 3 / 2f, 1 - (int)alignment / 3 / 2f);
}
