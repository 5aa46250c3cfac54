/*
 * Collects the coloured triangles of a graphic while it builds itself, and replays them at each
 * drawing until the graphic clears them. AddQuad hands its corners to AddTriangles, which joins
 * successive additions of one texture into a part. Draw places and tints a copy of the vertices,
 * then passes on the parts in the order they were added, which is why outlines are added before
 * what they lie behind.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Quarn;

/// <summary>The triangles of one element in its own coordinates, kept until its look changes.</summary>
public sealed class GraphicMesh
{
    private readonly List<Vertex> _vertices = [];
    private readonly List<int> _indices = [];
    private readonly List<Part> _parts = [];

    internal GraphicMesh()
    {
    }

    /// <summary>
    /// A view of the list's own storage, through which gradients recolour what was built. Adding
    /// vertices may move that storage, so take the span anew afterwards.
    /// </summary>
    public Span<Vertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public void AddQuad(Rect area, Color color, Texture? texture = null, Rect uv = default)
    {
        // Upper left, upper right, lower left, lower right: the order must match QuadIndices.
        // Positions grow upwards but uv downwards, so the upper corners take uv.Y.
        Span<Vertex> corners =
        [
            new(new Vector2(area.X, area.Top), new Vector2(uv.X, uv.Y), color),
            new(new Vector2(area.Right, area.Top), new Vector2(uv.Right, uv.Y), color),
            new(area.Min, new Vector2(uv.X, uv.Top), color),
            new(new Vector2(area.Right, area.Y), new Vector2(uv.Right, uv.Top), color),
        ];
        AddTriangles(corners, DrawList.QuadIndices, texture);
    }

    /// <summary>Indices count from the first of the given vertices.</summary>
    public void AddTriangles(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices, Texture? texture = null)
    {
        // Only the last part is compared: textures A, B, A give three parts, which keeps the
        // drawing order.
        if (_parts.Count == 0 || _parts[^1].Texture != texture)
        {
            _parts.Add(new Part(texture, _vertices.Count, _indices.Count, 0, 0));
        }

        ref var part = ref CollectionsMarshal.AsSpan(_parts)[^1];
        foreach (var index in indices)
        {
            // Counted from the part's first vertex, since Draw passes only that slice. A second
            // quad's 0 to 3 become 4 to 7, so VertexCount must not grow before this loop ends.
            _indices.Add(part.VertexCount + index);
        }

        _vertices.AddRange(vertices);
        part = part with { VertexCount = part.VertexCount + vertices.Length, IndexCount = part.IndexCount + indices.Length };
    }

    internal void Clear()
    {
        _vertices.Clear();
        _indices.Clear();
        _parts.Clear();
    }

    internal void Reserve(int vertices) => _vertices.EnsureCapacity(vertices);

    /// <summary>Draws the mesh with all colours multiplied, or draws its shadow.</summary>
    internal void Draw(DrawList list, in Matrix3x2 transform, Color tint, DrawEffect? effect, Shadow? shadow = null)
    {
        var lent = UIVertexListPool.Get();
        lent.AddRange(Vertices);
        var placed = CollectionsMarshal.AsSpan(lent);
        // Before the transform, so that the shadow's distance is scaled and turned with the
        // element.
        shadow?.ApplyShadow(placed);
        foreach (ref var vertex in placed)
        {
            vertex = new Vertex(Vector2.Transform(vertex.Position, transform), vertex.Uv, Saturate(vertex.Color * tint));
        }

        foreach (var part in _parts)
        {
            var indices = CollectionsMarshal.AsSpan(_indices).Slice(part.FirstIndex, part.IndexCount);
            list.Triangles(placed.Slice(part.FirstVertex, part.VertexCount), indices, part.Texture, effect);
        }

        UIVertexListPool.Release(lent);
    }

    /// <summary>A tint may brighten, but no further than full light.</summary>
    private static Color Saturate(Color color) => new(MathF.Min(1, color.R), MathF.Min(1, color.G), MathF.Min(1, color.B), MathF.Min(1, color.A));

    private readonly record struct Part(Texture? Texture, int FirstVertex, int FirstIndex, int VertexCount, int IndexCount);
}
