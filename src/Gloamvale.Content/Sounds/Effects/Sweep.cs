namespace Gloamvale.Content.Sounds.Effects;

/// <summary>A value that moves through the given points in equal times; between positive points by equal ratios, as pitch does.</summary>
internal sealed class Sweep(params float[] points)
{
    /// <param name="part">From 0, the start, to 1, the end.</param>
    public float At(float part)
    {
        if (points.Length == 1)
        {
            return points[0];
        }

        var place = Math.Clamp(part, 0, 1) * (points.Length - 1);
        var index = Math.Min((int)place, points.Length - 2);
        var (from, to, rest) = (points[index], points[index + 1], place - index);
        return from > 0 && to > 0 ? from * MathF.Pow(to / from, rest) : from + (to - from) * rest;
    }
}
