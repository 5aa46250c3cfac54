using System.Numerics;

namespace Quarn;

/// <summary>Two colours that run into each other over an element and multiply its own.</summary>
/// <param name="Color1">At the top, or on the left.</param>
/// <param name="Color2">At the bottom, or on the right.</param>
/// <param name="Direction">Where it runs.</param>
public readonly record struct Gradient(Color Color1, Color Color2, Axis Direction = Axis.Vertical)
{
    /// <summary>Lays the gradient over vertices, from the outermost on one side to the outermost on the other.</summary>
    public void CreateGradient(Span<Vertex> verts)
    {
        var range = new Range(verts);
        foreach (ref var vertex in verts)
        {
            var color = Direction == Axis.Horizontal
                ? Color.Lerp(Color1, Color2, range.GetWidthRate(vertex.Position.X))
                : Color.Lerp(Color2, Color1, range.GetHeightRate(vertex.Position.Y));
            vertex = vertex with { Color = vertex.Color * color };
        }
    }

    /// <summary>The box around some vertices. In one without a width or height, every rate is 0.</summary>
    private readonly struct Range
    {
        private readonly Vector2 _min = new(float.MaxValue);
        private readonly Vector2 _max = new(float.MinValue);

        public Range(ReadOnlySpan<Vertex> verts)
        {
            foreach (ref readonly var vertex in verts)
            {
                (_min, _max) = (Vector2.Min(_min, vertex.Position), Vector2.Max(_max, vertex.Position));
            }
        }

        public float GetWidthRate(float x) => _max.X > _min.X ? (x - _min.X) / (_max.X - _min.X) : 0;

        public float GetHeightRate(float y) => _max.Y > _min.Y ? (y - _min.Y) / (_max.Y - _min.Y) : 0;
    }
}
