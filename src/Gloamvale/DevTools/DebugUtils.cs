using System.Numerics;

namespace InGame;

/// <summary>Draws into the dungeon, in units of the world. The lines stay until the program ends.</summary>
public static class DebugUtils
{
    private const float LineWidth = 2;

    public static void DrawLine(Vector3 begin, Vector3 end) => DrawLine(begin.X, begin.Y, end.X, end.Y);

    public static void DrawLine(float x1, float y1, float x2, float y2) => new QuarnObject("DebugLine").AddComponent(new ShapeRenderer
    {
        SortingLayerName = "Front Base",
        Points = ShapeRenderer.Line(new Vector2(x1, y1), new Vector2(x2, y2), LineWidth),
    });

    public static void DrawRect(Rect area)
    {
        DrawLine(area.X, area.Y, area.Right, area.Y);
        DrawLine(area.X, area.Y, area.X, area.Top);
        DrawLine(area.Right, area.Y, area.Right, area.Top);
        DrawLine(area.X, area.Top, area.Right, area.Top);
    }
}
