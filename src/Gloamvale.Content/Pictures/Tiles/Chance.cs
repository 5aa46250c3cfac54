using System.Numerics;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Irregular sizes and places. The generators are seeded, so every build draws the same.</summary>
internal static class Chance
{
    public static float Between(this Random random, float least, float most) => float.Lerp(least, most, random.NextSingle());

    /// <summary>Places on the ground that spiral outwards from the origin without bunching.</summary>
    public static IEnumerable<(int Number, Vector3 Place)> Spread(this Random random, int count, float reach)
    {
        var start = random.Between(0, MathF.Tau);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(start + i * 2.4f);
            yield return (i, new Vector3(sin, 0, cos * 0.7f) * reach * MathF.Sqrt(i / MathF.Max(1, count - 1)));
        }
    }
}
