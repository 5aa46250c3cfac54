using System.Numerics;

namespace Quarn;

/// <summary>Shows a filled convex shape in one colour.</summary>
public sealed class ShapeRenderer : Renderer
{
    private Vertex[] _vertices = [];
    private int[] _indices = [];

    /// <summary>The outline, in order, in the object's own coordinates.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get;
        set
        {
            field = value;
            _vertices = new Vertex[value.Count];
            _indices = [.. Enumerable.Range(1, Math.Max(value.Count - 2, 0)).SelectMany(i => new[] { 0, i, i + 1 })];
        }
    }

    = [];

    public Color Color { get; set; } = Color.White;

    /// <summary>The outline of a stroke from one point to another.</summary>
    public static Vector2[] Line(Vector2 from, Vector2 to, float width)
    {
        var along = Vector2.Normalize(to - from) * width / 2;
        var across = new Vector2(-along.Y, along.X);
        return [from - across, from + across, to + across, to - across];
    }

    public override void Draw(DrawList list)
    {
        for (var i = 0; i < _vertices.Length; i++)
        {
            _vertices[i] = new Vertex(Vector2.Transform(Points[i], Transform.WorldMatrix), Vector2.Zero, Color);
        }

        list.Triangles(_vertices, _indices, null);
    }
}
