using System.Numerics;
using System.Runtime.InteropServices;

namespace Quarn;

/// <summary>Everything that a frame shows, in drawing order. It keeps its memory from frame to frame.</summary>
public sealed class DrawList
{
    /// <summary>The triangles of a quad whose corners come row by row.</summary>
    internal static readonly int[] QuadIndices = [0, 1, 3, 0, 3, 2];

    private readonly List<Vertex> _vertices = [];
    private readonly List<int> _indices = [];
    private readonly List<DrawBatch> _batches = [];
    private DrawView? _view;
    private Stencil _stencil;
    private int _shapeCount;

    public ReadOnlySpan<Vertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public ReadOnlySpan<int> Indices => CollectionsMarshal.AsSpan(_indices);

    public ReadOnlySpan<DrawBatch> Batches => CollectionsMarshal.AsSpan(_batches);

    public bool HasShapes => _shapeCount > 0;

    /// <summary>What the following triangles are cut to, in the view's units.</summary>
    public Rect? Clip { get; set; }

    /// <summary>The camera of the following triangles. Off-screen pictures are cleared by the device, so their view always gets a batch.</summary>
    public DrawView View
    {
        get => _view ?? throw new InvalidOperationException("Set a view before drawing.");
        set
        {
            _view = value;
            Clip = null;
            EndShape();
            _batches.Add(new DrawBatch(value, null, null, null, _indices.Count, 0));
            if (value is { Target: null, Clear: { A: > 0 } background })
            {
                Quad(Matrix3x2.Identity, value.Visible, null, default, background);
            }
        }
    }

    public void Reset()
    {
        _vertices.Clear();
        _indices.Clear();
        _batches.Clear();
        _view = null;
        _shapeCount = 0;
        Clip = null;
    }

    /// <summary>Cuts the following triangles to the opaque part of a sprite. Only views of the window can do that.</summary>
    public void BeginShape(in Matrix3x2 transform, Rect area, Sprite shape)
    {
        Clip = null;
        _stencil = new Stencil((byte)(_shapeCount++ % byte.MaxValue + 1), IsShape: true);
        Quad(transform, area, shape.Texture, shape.Uv, Color.White);
        _stencil = _stencil with { IsShape = false };
    }

    public void EndShape() => _stencil = default;

    /// <summary>Draws a rectangle of the given place and size within a transformed space.</summary>
    public void Quad(in Matrix3x2 transform, Rect area, Texture? texture, Rect uv, Color color, DrawEffect? effect = null)
    {
        Quad(
            new Vertex(Vector2.Transform(new Vector2(area.X, area.Top), transform), new Vector2(uv.X, uv.Y), color),
            new Vertex(Vector2.Transform(new Vector2(area.Right, area.Top), transform), new Vector2(uv.Right, uv.Y), color),
            new Vertex(Vector2.Transform(area.Min, transform), new Vector2(uv.X, uv.Top), color),
            new Vertex(Vector2.Transform(new Vector2(area.Right, area.Y), transform), new Vector2(uv.Right, uv.Top), color),
            texture,
            effect);
    }

    public void Quad(Vertex topLeft, Vertex topRight, Vertex bottomLeft, Vertex bottomRight, Texture? texture, DrawEffect? effect = null)
    {
        Span<Vertex> corners = [topLeft, topRight, bottomLeft, bottomRight];
        Triangles(corners, QuadIndices, texture, effect);
    }

    public void Triangles(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices, Texture? texture, DrawEffect? effect = null)
    {
        var first = _vertices.Count;
        _vertices.AddRange(vertices);
        var start = _indices.Count;
        foreach (var index in indices)
        {
            _indices.Add(first + index);
        }

        ref var last = ref CollectionsMarshal.AsSpan(_batches)[^1];
        var isSame = last.View == View && last.Texture == texture && last.Effect == effect && last.Clip == Clip && last.Stencil == _stencil;
        if (isSame || (last.IndexCount == 0 && last.View == View))
        {
            last = new DrawBatch(View, texture, effect, Clip, last.FirstIndex, last.IndexCount + indices.Length, _stencil);
        }
        else
        {
            _batches.Add(new DrawBatch(View, texture, effect, Clip, start, indices.Length, _stencil));
        }
    }
}
