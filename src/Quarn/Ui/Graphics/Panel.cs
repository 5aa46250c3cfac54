/*
 * Builds a rounded rectangle from plain triangles, with edges that fade to transparent over one
 * pixel. Build rounds the area to whole pixels and then has Shape add the fill and, above it, the
 * line. Fill and Band both take their points from GetPoint, which gives the contour at some
 * distance inside the edge, so neighbouring pieces meet exactly. Every length depends on the
 * scale, and the mesh is therefore built again when that changes.
 */
using System.Numerics;

namespace Quarn;

/// <summary>A rounded area with a thin line around it, sharp in every window size and without any picture.</summary>
public sealed class Panel : Graphic
{
    private float _radius = 16;
    private float _lineWidth = 2;
    private Color _lineColor = Palette.Line;

    public Panel() => Color = Palette.Panel;

    /// <summary>Of the corners; half the element's height or more makes a pill, or a circle.</summary>
    public float Radius
    {
        get => _radius;
        set => Change(ref _radius, value);
    }

    /// <summary>0 for no line.</summary>
    public float LineWidth
    {
        get => _lineWidth;
        set => Change(ref _lineWidth, value);
    }

    public Color LineColor
    {
        get => _lineColor;
        set => Change(ref _lineColor, value);
    }

    /// <summary>
    /// Build rounds only within the element's own coordinates; this has Draw put the origin on a
    /// whole pixel too, unless the element is turned.
    /// </summary>
    protected override bool SnapsToPixels => true;

    protected override void Build(GraphicMesh mesh, float scale)
    {
        var area = RectTransform.Rect;
        var min = Round(area.Min);
        // The size is rounded by itself: at scale 1.5, a width of 101.3 is 151.95 pixels and
        // becomes 152, wherever the panel stands.
        area = Rect.FromCorners(min, min + Round(area.Size));
        // At least one pixel: at scale 0.4, a width of 2 becomes 2.5 units.
        var line = _lineWidth > 0 ? MathF.Max(_lineWidth, 1 / scale) : 0;

        // Edges fade over one pixel.
        var soft = 0.5f / scale;
        var shape = new Shape(mesh, area, MathF.Min(_radius, MathF.Min(area.Width, area.Height) / 2), scale);
        if (Color.A > 0)
        {
            // The area ends under the middle of the line, which hides its fading edge. With a line
            // of 2 at scale 1, the fill begins at 1.5 and fades out towards 0.5. Without a line,
            // the fade lies across the panel's edge.
            var edge = line / 2;
            shape.Fill(edge + soft, Color);
            shape.Band(edge - soft, Color.WithAlpha(0), edge + soft, Color);
        }

        if (line > 0 && _lineColor.A > 0)
        {
            // Fade in, full colour, fade out: for the same line -0.5 to 0.5, 0.5 to 1.5 and 1.5 to
            // 2.5.
            shape.Band(-soft, _lineColor.WithAlpha(0), soft, _lineColor);
            shape.Band(soft, _lineColor, line - soft, _lineColor);
            shape.Band(line - soft, _lineColor, line + soft, _lineColor.WithAlpha(0));
        }

        Vector2 Round(Vector2 value) => new Vector2(MathF.Round(value.X * scale), MathF.Round(value.Y * scale)) / scale;
    }

    /// <summary>The panel's outline, drawn at any distance inside its edge.</summary>
    private readonly ref struct Shape(GraphicMesh mesh, Rect area, float radius, float scale)
    {
        /// <summary>
        /// Larger corners on the screen get more points: radius 16 at scale 1 gives 7 per corner.
        /// The limit of 24 also bounds the stack memory that Fill and Band take.
        /// </summary>
        private readonly int _pointsPerCorner = radius <= 0 ? 1 : Math.Clamp((int)MathF.Ceiling(MathF.Sqrt(radius * scale) * 1.5f) + 1, 3, 24);

        private int Count => 4 * _pointsPerCorner;

        public void Fill(float inset, Color color)
        {
            Span<Vertex> vertices = stackalloc Vertex[Count];
            Span<int> indices = stackalloc int[(Count - 2) * 3];
            for (var i = 0; i < Count; i++)
            {
                vertices[i] = new Vertex(GetPoint(i, inset), default, color);
            }

            for (var i = 0; i < Count - 2; i++)
            {
                // A fan from point 0, which covers the area because the contour has no dents.
                indices[i * 3] = 0;
                indices[i * 3 + 1] = i + 1;
                indices[i * 3 + 2] = i + 2;
            }

            mesh.AddTriangles(vertices, indices);
        }

        public void Band(float outer, Color outerColor, float inner, Color innerColor)
        {
            Span<Vertex> vertices = stackalloc Vertex[Count * 2];
            Span<int> indices = stackalloc int[Count * 6];
            for (var i = 0; i < Count; i++)
            {
                // The last point joins the first again, which closes the ring.
                var next = (i + 1) % Count;
                vertices[i * 2] = new Vertex(GetPoint(i, outer), default, outerColor);
                vertices[i * 2 + 1] = new Vertex(GetPoint(i, inner), default, innerColor);
                ReadOnlySpan<int> quad = [i * 2, next * 2, next * 2 + 1, i * 2, next * 2 + 1, i * 2 + 1];
                quad.CopyTo(indices[(i * 6)..]);
            }

            mesh.AddTriangles(vertices, indices);
        }

        private Vector2 GetPoint(int index, float inset)
        {
            var corner = index / _pointsPerCorner;
            // From 0 to 1 within a quarter turn, beginning with the upper right corner and going
            // counterclockwise. A sharp corner's single point takes the middle, 45 degrees.
            var turn = _pointsPerCorner == 1 ? 0.5f : (float)(index % _pointsPerCorner) / (_pointsPerCorner - 1);
            var (sin, cos) = MathF.SinCos((corner + turn) * MathF.PI / 2);
            var center = new Vector2(
                corner is 0 or 3 ? area.Right - radius : area.X + radius,
                corner is 0 or 1 ? area.Top - radius : area.Y + radius);

            // A sharp corner moves along its diagonal.
            var reach = radius > 0 ? radius - inset : -inset * MathF.Sqrt(2);
            // An inset beyond the radius stops at the corner's centre instead of coming out on its
            // other side. A sharp corner with inset 1 moves by 1 on both axes.
            return center + new Vector2(cos, sin) * (radius > 0 ? MathF.Max(0, reach) : reach);
        }
    }
}
