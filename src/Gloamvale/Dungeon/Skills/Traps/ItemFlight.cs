using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>An item flies out of the player's hands.</summary>
internal static class ItemFlight
{
    private const float Duration = 0.25f;
    private const float Height = 0.7f;

    public static IEnumerator Play(FieldItemContentModel fieldItem, Vector3 src, Vector3 dst, Dir dir)
    {
        fieldItem.BringToFront();
        yield return src.X == dst.X
            ? CAction.Ease(EaseType.InSine, Duration, src, dst, position => fieldItem.Position = position)
            : Bezier(fieldItem, src, dst, dir);
        fieldItem.ResetZOrder();
    }

    private static IEnumerator Bezier(FieldItemContentModel fieldItem, Vector3 src, Vector3 dst, Dir dir)
    {
        var mid = CalcBezierMidPoint(src, dst, dir);
        yield return CAction.Run(Duration, elapsed =>
        {
            var t = elapsed / Duration;
            fieldItem.Position = Utils.Lerp(Utils.Lerp(src, mid, t, src.Z), Utils.Lerp(mid, dst, t, src.Z), t, src.Z);
        });
        fieldItem.Position = dst;
    }

    /// <summary>The arc bends upwards, but for a player who falls northwards.</summary>
    private static Vector3 CalcBezierMidPoint(Vector3 src, Vector3 dst, Dir dir)
    {
        var way = dst - src;
        var isLeftTurn = (src.X < dst.X) != (dir == Dir.N);
        var side = isLeftTurn ? new Vector2(-way.Y, way.X) : new Vector2(way.Y, -way.X);
        return src + way / 3 + new Vector3(Vector2.Normalize(side) * Height * Config.ActualMapChipSize, 0);
    }
}
