using System.Collections;
using System.Numerics;
using InGame;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Moves figures over a painted place. Points are in units from the middle of the screen.</summary>
public static class Walking
{
    private const float MiddleDepth = 1000;

    /// <summary>Figures outside the dungeon only face the four diagonals.</summary>
    public static Dir GetDirection(Vector2 from, Vector2 to) => (from.X > to.X, from.Y > to.Y) switch
    {
        (true, true) => Dir.SW,
        (true, false) => Dir.NW,
        (false, true) => Dir.SE,
        (false, false) => Dir.NE,
    };

    /// <summary>What stands lower on the screen is drawn in front.</summary>
    public static Vector3 ToScene(Vector2 point) => new(point, point.Y + MiddleDepth);

    public static void Place(this SSCharacter figure, Vector2 point) => figure.UpdatePosition(ToScene(point));

    /// <summary>Walks a straight line. Each step of the routine is one frame's way, so a caller that holds it back stops the figure.</summary>
    /// <param name="figure">Who walks.</param>
    /// <param name="from">Where it begins.</param>
    /// <param name="to">Where it ends.</param>
    /// <param name="speed">In units per second.</param>
    public static IEnumerator CreateMoveAnimation(this SSCharacter figure, Vector2 from, Vector2 to, float speed)
    {
        var seconds = Vector2.Distance(from, to) / speed;
        for (var elapsed = 0f; elapsed < seconds; elapsed += Time.DeltaTime)
        {
            figure.Place(Vector2.Lerp(from, to, elapsed / seconds));
            yield return null;
        }

        figure.Place(to);
    }
}
