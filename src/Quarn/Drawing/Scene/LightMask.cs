using System.Numerics;
using System.Runtime.InteropServices;

namespace Quarn;

/// <summary>
/// Darkens a rectangle around its object, apart from an opening with a soft edge. Lengths are shares of the rectangle's
/// height, places shares of its size from the lower left corner.
/// </summary>
public abstract class LightMask : Renderer
{
    private const int StepsPerCorner = 16;
    private const int RingsPerEdge = 8;

    private readonly List<Vertex> _vertices = [];
    private readonly List<int> _indices = [];

    /// <summary>In the object's own coordinates; by default one pixel of an ordinary sprite.</summary>
    public Vector2 Size { get; set; } = new(0.01f);

    /// <summary>Width by height, as the rectangle stands in the world.</summary>
    public float AspectRatio { get; set; } = 1;

    public float Blur { get; set; }

    /// <summary>How far the darkness goes on beyond the rectangle, on every side.</summary>
    public float Overhang { get; set; }

    public Color Color { get; set; } = Color.Black;

    /// <summary>The opening and the radius of its corners, with the height as the unit of both axes.</summary>
    protected abstract (Rect Area, float Radius) Opening { get; }

    public override void Draw(DrawList list)
    {
        _vertices.Clear();
        _indices.Clear();
        var (area, radius) = Opening;
        var (low, right, top) = (-Overhang, AspectRatio + Overhang, 1 + Overhang);
        if (area.Width <= 0 || area.Height <= 0)
        {
            AddRectangle(low, low, right, top);
        }
        else
        {
            var rim = new Rect(area.X - Blur, area.Y - Blur, area.Width + 2 * Blur, area.Height + 2 * Blur);
            AddRectangle(low, low, rim.X, top);
            AddRectangle(rim.Right, low, right, top);
            AddRectangle(rim.X, low, rim.Right, rim.Y);
            AddRectangle(rim.X, rim.Top, rim.Right, top);
            AddEdge(area, Math.Min(radius, Math.Min(area.Width, area.Height) / 2));
        }

        list.Triangles(CollectionsMarshal.AsSpan(_vertices), CollectionsMarshal.AsSpan(_indices), null);
    }

    private void AddRectangle(float left, float bottom, float right, float top)
    {
        if (right > left && top > bottom)
        {
            var first = _vertices.Count;
            AddVertex(new Vector2(left, bottom), Color);
            AddVertex(new Vector2(left, top), Color);
            AddVertex(new Vector2(right, top), Color);
            AddVertex(new Vector2(right, bottom), Color);
            AddTriangle(first, first + 1, first + 2);
            AddTriangle(first, first + 2, first + 3);
        }
    }

    /// <summary>Goes around the opening: soft rings, and outside each round corner a fan up to the square one.</summary>
    private void AddEdge(Rect area, float radius)
    {
        var start = _vertices.Count;
        const int Points = 4 * (StepsPerCorner + 1);
        const int Stride = RingsPerEdge + 1;
        for (var corner = 0; corner < 4; corner++)
        {
            var outwards = new Vector2(corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
            var centre = area.Center + outwards * (area.Size / 2 - new Vector2(radius));
            for (var step = 0; step <= StepsPerCorner; step++)
            {
                var (sin, cos) = MathF.SinCos((corner + (float)step / StepsPerCorner) * MathF.PI / 2);
                for (var ring = 0; ring <= RingsPerEdge; ring++)
                {
                    // Darkness that grows evenly would have visible edges.
                    var share = (float)ring / RingsPerEdge;
                    var darkness = share * share * (3 - 2 * share);
                    AddVertex(centre + new Vector2(cos, sin) * (radius + Blur * share), Color.WithAlpha(Color.A * darkness));
                }
            }
        }

        for (var point = 0; point < Points; point++)
        {
            for (var ring = 0; ring < RingsPerEdge; ring++)
            {
                var here = start + point * Stride + ring;
                var next = start + (point + 1) % Points * Stride + ring;
                AddTriangle(here, here + 1, next + 1);
                AddTriangle(here, next + 1, next);
            }
        }

        for (var corner = 0; corner < 4; corner++)
        {
            var outwards = new Vector2(corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
            var tip = _vertices.Count;
            AddVertex(area.Center + outwards * (area.Size / 2 + new Vector2(Blur)), Color);
            for (var step = 0; step < StepsPerCorner; step++)
            {
                var rim = start + (corner * (StepsPerCorner + 1) + step) * Stride + RingsPerEdge;
                AddTriangle(tip, rim, rim + Stride);
            }
        }
    }

    private void AddTriangle(int a, int b, int c)
    {
        _indices.Add(a);
        _indices.Add(b);
        _indices.Add(c);
    }

    private void AddVertex(Vector2 place, Color color)
    {
        var local = new Vector2(place.X / AspectRatio - 0.5f, place.Y - 0.5f) * Size;
        _vertices.Add(new Vertex(Vector2.Transform(local, Transform.WorldMatrix), Vector2.Zero, color));
    }
}
