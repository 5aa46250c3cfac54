using System.Numerics;
using System.Runtime.InteropServices;

namespace Quarn;

/// <summary>The triangles of one element in its own coordinates, kept until its look changes.</summary>
public sealed class GraphicMesh
{
    private static Vertex[] _placed = new Vertex[256];

    private readonly List<Vertex> _vertices = [];
    private readonly List<int> _indices = [];
    private readonly List<Part> _parts = [];

    internal GraphicMesh()
    {
    }

    public Span<Vertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public void AddQuad(Rect area, Color color, Texture? texture = null, Rect uv = default)
    {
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
        if (_parts.Count == 0 || _parts[^1].Texture != texture)
        {
            _parts.Add(new Part(texture, _vertices.Count, _indices.Count, 0, 0));
        }

        ref var part = ref CollectionsMarshal.AsSpan(_parts)[^1];
        foreach (var index in indices)
        {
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

    internal void Apply(Gradient? colors, int firstVertex)
    {
        if (colors is not { } gradient)
        {
            return;
        }

        var vertices = Vertices[firstVertex..];
        var isHorizontal = gradient.Direction == Axis.Horizontal;
        var low = float.MaxValue;
        var high = float.MinValue;
        foreach (ref var vertex in vertices)
        {
            var place = isHorizontal ? vertex.Position.X : vertex.Position.Y;
            low = MathF.Min(low, place);
            high = MathF.Max(high, place);
        }

        var (from, to) = isHorizontal ? (gradient.First, gradient.Second) : (gradient.Second, gradient.First);
        foreach (ref var vertex in vertices)
        {
            var place = isHorizontal ? vertex.Position.X : vertex.Position.Y;
            var share = high > low ? (place - low) / (high - low) : 0;
            vertex = vertex with { Color = vertex.Color * Color.Lerp(from, to, share) };
        }
    }

    /// <summary>Draws the mesh with all colours multiplied, or all replaced.</summary>
    internal void Draw(DrawList list, in Matrix3x2 transform, Color tint, DrawEffect? effect, bool isSilhouette = false)
    {
        foreach (var part in _parts)
        {
            if (_placed.Length < part.VertexCount)
            {
                _placed = new Vertex[part.VertexCount * 2];
            }

            var source = Vertices.Slice(part.FirstVertex, part.VertexCount);
            for (var i = 0; i < source.Length; i++)
            {
                var color = isSilhouette ? tint.WithAlpha(tint.A * source[i].Color.A) : Saturate(source[i].Color * tint);
                _placed[i] = new Vertex(Vector2.Transform(source[i].Position, transform), source[i].Uv, color);
            }

            var indices = CollectionsMarshal.AsSpan(_indices).Slice(part.FirstIndex, part.IndexCount);
            list.Triangles(_placed.AsSpan(0, part.VertexCount), indices, part.Texture, effect);
        }
    }

    /// <summary>A tint may brighten, but no further than full light.</summary>
    private static Color Saturate(Color color) => new(MathF.Min(1, color.R), MathF.Min(1, color.G), MathF.Min(1, color.B), MathF.Min(1, color.A));

    private readonly record struct Part(Texture? Texture, int FirstVertex, int FirstIndex, int VertexCount, int IndexCount);
}
