using System.Numerics;

namespace Quarn;

/// <summary>An outline of shadows that stand in rings around an element. Several rings of a faint colour make it soft.</summary>
/// <param name="EffectColor">Of every shadow.</param>
/// <param name="EffectDistance">The half axes of the outermost ring.</param>
/// <param name="Gradient">Multiplies the colour, over the whole outline.</param>
public sealed record GradientOutline(Color EffectColor, Vector2 EffectDistance, Gradient? Gradient = null)
{
    public Vector2 EffectDistance { get; init => field = Shadow.Limit(value); } = Shadow.Limit(EffectDistance);

    /// <summary>How many rings there are.</summary>
    public int CircleCount { get; init => field = Math.Max(1, value); } = 1;

    /// <summary>The shadows of the innermost ring.</summary>
    public int FirstSample { get; init => field = Math.Max(2, value); } = 4;

    /// <summary>How many more each further ring has.</summary>
    public int SampleIncrement { get; init => field = Math.Max(1, value); } = 2;

    /// <inheritdoc cref="Shadow.UseGraphicAlpha"/>
    public bool UseGraphicAlpha { get; init; } = true;

    /// <summary>The vertices of an element together with those of its outline.</summary>
    public static int CalculateMaxCapacity(int original, int firstSample, int circleCount, int sampleIncrement) =>
        circleCount < 1 ? original : original * (1 + circleCount * firstSample + sampleIncrement * circleCount * (circleCount - 1) / 2);

    /// <summary>Adds the outline to a mesh.</summary>
    /// <param name="mesh">Takes it.</param>
    /// <param name="addElement">Adds the element's own triangles to the mesh, once for every shadow.</param>
    public void CreateGradientOutline(GraphicMesh mesh, Action addElement)
    {
        var start = mesh.Vertices.Length;
        foreach (var offset in GetOffsets())
        {
            var first = mesh.Vertices.Length;
            addElement();
            mesh.Reserve(start + CalculateMaxCapacity(mesh.Vertices.Length - first, FirstSample, CircleCount, SampleIncrement));
            new Shadow(EffectColor, offset, UseGraphicAlpha).ApplyShadow(mesh.Vertices[first..]);
        }

        Gradient?.CreateGradient(mesh.Vertices[start..]);
    }

    /// <summary>Every other ring is turned by half a step, so that its shadows cover the gaps of its neighbours.</summary>
    private IEnumerable<Vector2> GetOffsets()
    {
        for (var (ring, samples) = (1, FirstSample); ring <= CircleCount; ring++, samples += SampleIncrement)
        {
            for (var i = 0; i < samples; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * (i + ring % 2 * 0.5f) / samples);
                yield return new Vector2(cos, sin) * EffectDistance * ring / CircleCount;
            }
        }
    }
}
