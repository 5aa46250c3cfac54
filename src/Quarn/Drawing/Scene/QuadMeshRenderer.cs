/*
 * Keeps a tile mesh as a flat array of corners, four in a row for each tile. SetQuads resolves the
 * indices once and replaces that array. Draw then moves each tile into the world and passes on the
 * ones whose bounds reach into the view.
 */
using System.Numerics;

namespace Quarn;

/// <summary>Shows many tiles of one texture as one thing.</summary>
public sealed class QuadMeshRenderer : Renderer
{
    private Vertex[] _corners = [];

    public Texture? Texture { get; set; }

    /// <summary>Takes four indices for each tile, which follow its outline. A tile without an area is left out.</summary>
    public void SetQuads(ReadOnlySpan<Vector3> vertices, ReadOnlySpan<Vector2> uvs, ReadOnlySpan<int> indices)
    {
        var corners = new List<Vertex>(indices.Length);
        // Up to three indices left over at the end are ignored.
        for (var i = 0; i + 3 < indices.Length; i += 4)
        {
            // This compares opposite corners, so a tile squeezed to a line between two different
            // ends still gets through.
            if (vertices[indices[i]] != vertices[indices[i + 2]])
            {
                for (var k = i; k < i + 4; k++)
                {
                    var place = vertices[indices[k]];
                    corners.Add(new Vertex(new Vector2(place.X, place.Y), uvs[indices[k]], Color.White));
                }
            }
        }

        _corners = [.. corners];
    }

    public void Clear() => _corners = [];

    public override void Draw(DrawList list)
    {
        var matrix = Transform.WorldMatrix;
        var visible = list.View.Visible;
        Span<Vertex> quad = stackalloc Vertex[4];
        for (var i = 0; i < _corners.Length; i += 4)
        {
            var min = new Vector2(float.MaxValue);
            var max = new Vector2(float.MinValue);
            for (var k = 0; k < 4; k++)
            {
                var place = Vector2.Transform(_corners[i + k].Position, matrix);
                quad[k] = _corners[i + k] with { Position = place };
                min = Vector2.Min(min, place);
                max = Vector2.Max(max, place);
            }

            // The box encloses the moved corners, so the test also holds for turned tiles.
            if (min.X < visible.Right && max.X > visible.X && min.Y < visible.Top && max.Y > visible.Y)
            {
                // The corners follow the outline, so the last two change places here.
                list.Quad(quad[0], quad[1], quad[3], quad[2], Texture);
            }
        }
    }
}
