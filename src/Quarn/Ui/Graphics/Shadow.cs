using System.Numerics;

namespace Quarn;

/// <summary>A copy of an element in one colour, drawn behind it.</summary>
/// <param name="EffectColor">Its colour.</param>
/// <param name="EffectDistance">How far it is moved.</param>
/// <param name="UseGraphicAlpha">Whether it is as transparent as the element's own colour.</param>
public readonly record struct Shadow(Color EffectColor, Vector2 EffectDistance, bool UseGraphicAlpha = true)
{
    private const float MaxEffectDistance = 600;

    public Vector2 EffectDistance { get; init => field = Limit(value); } = Limit(EffectDistance);

    /// <summary>Turns vertices of an element into those of its shadow.</summary>
    public void ApplyShadow(Span<Vertex> verts)
    {
        foreach (ref var vertex in verts)
        {
            vertex = new Vertex(vertex.Position + EffectDistance, vertex.Uv, UseGraphicAlpha ? EffectColor.WithAlpha(EffectColor.A * vertex.Color.A) : EffectColor);
        }
    }

    internal static Vector2 Limit(Vector2 distance) => Vector2.Clamp(distance, new Vector2(-MaxEffectDistance), new Vector2(MaxEffectDistance));
}
