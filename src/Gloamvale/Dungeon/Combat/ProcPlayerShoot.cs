/*
 * Plays a bow shot as a routine: the player's shooting animation starts, and after the wait for
 * ShootFrame the arrow flies from the bow towards the target cell. The caller has already decided
 * isHit; here it only moves the point where the arrow ends. That end is clamped to the screen
 * last, after a miss has shortened it.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>The player's bow; what the arrow does is decided elsewhere.</summary>
public static class ProcPlayerShoot
{
    private const int ShootFrame = 10;

    // From north clockwise, in dots from the sprite's place to the bow.
    private static readonly (int X, int Y)[] BowPlaces =
        [(6, 10), (10, 1), (17, -6), (9, -13), (-6, -18), (-17, -11), (-17, 1), (-12, 13)];

    public static IEnumerator ShootArrowAnimation(Player player, Loc destinationLoc, bool isHit, Dir arrowDir, int arrowImageId)
    {
        player.PlayShoot(player.Dir, arrowImageId);
        yield return player.WaitAnimation(ShootFrame);
        var bow = GetArrowInitialPosition(player);
        var way = destinationLoc - player.Loc;
        var end = CAction.GetArrowEndPosition(bow, way);
        if (!isHit)
        {
            // The shortfall is in cells: on a miss due east with cells of 90, the end moves back
            // by 0.4 * 90 = 36.
            end += GetShortfall(way.Sign()) * Config.ActualMapChipSize;
        }

        yield return CAction.ShootArrow(bow, Utils.ClampInScreen(bow, end), arrowDir, arrowImageId);
    }

    private static Vector3 GetArrowInitialPosition(Player player)
    {
        // Dir is the index, so its values must be 0 to 7 in the table's order.
        var (x, y) = BowPlaces[(int)player.Dir];
        return player.ActualPosition + new Vector3(Utils.Dot2Size(x), Utils.Dot2Size(y), 0);
    }

    /// <summary>An arrow that meets nobody falls earlier.</summary>
    private static Vector3 GetShortfall(Loc sign) => sign switch
    {
        { Row: 0 } => new Vector3(-0.4f * sign.Col, 0, 0),
        { Col: 0 } => new Vector3(0, sign.Row > 0 ? 0.4f : -0.5f, 0),
        _ => new Vector3(-0.5f * sign.Col, 0.5f * sign.Row, 0),
    };
}
