/*
 * Turns a surface point's material, normal and light values into its final colour. Shade blends
 * from the shade colour to the material's own in bands, then layers creases, rim, metal, highlight
 * and glow in that order, with Step softening the thresholds. The directions are expected to have
 * unit length.
 */
using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>Soft bands of light from the upper left, cool shade, a bright spot and a lit rim.</summary>
internal static class ToonLight
{
    public static Vector4 Shade(Material material, Vector3 normal, Vector3 forward, Vector3 lamp, float light, float crease, float height)
    {
        var color = material.Color;
        if (material.Flat || material.Opacity <= 0)
        {
            return new Vector4(color, material.Opacity);
        }

        var shade = material.Shade ?? Palette.Shaded(color);
        var facing = Vector3.Dot(normal, lamp);
        var lit = MathF.Max(facing, 0) * Step(0.1f, 0.5f, light);
        // The weights add up to 1. With lit at 0.3 the first band is full and the second empty:
        // 0.72 + 0.024 = 0.744.
        var band = 0.72f * Step(0.12f, 0.22f, lit) + 0.2f * Step(0.5f, 0.72f, lit) + 0.08f * lit;
        var result = Vector3.Lerp(shade, color, band);

        // Light that comes back from the floor keeps the dark side round.
        result += color * new Vector3(0.10f, 0.08f, 0.12f) * MathF.Max(0, -normal.Y) * (1 - band);
        result *= 0.68f + 0.32f * Step(0.15f, 0.85f, crease);
        result *= 0.9f + 0.1f * Step(0, 0.5f, height);

        var rim = MathF.Pow(1 - MathF.Min(1, MathF.Abs(Vector3.Dot(normal, forward))), 3) * MathF.Max(0, normal.Y * 0.7f - normal.X * 0.5f);
        result += (Vector3.One - result) * rim * 0.35f;

        if (material.Metal > 0)
        {
            var mirrored = Vector3.Reflect(forward, normal);
            var sky = Step(0.05f, 0.2f, mirrored.Y) * 0.5f + Step(0.55f, 0.7f, mirrored.Y - mirrored.X * 0.4f) * 0.5f;
            result = Vector3.Lerp(result, Vector3.Lerp(shade, Vector3.Lerp(color, Vector3.One, 0.45f), sky), material.Metal);
        }

        // Forward points away from the viewer, so subtracting it gives the direction halfway
        // between lamp and eye.
        var half = Vector3.Normalize(lamp - forward);
        var spot = Step(0.955f, 0.975f, Vector3.Dot(normal, half)) * Step(0.3f, 0.6f, light);
        result += (Vector3.One - result) * spot * material.Gloss;

        // Glow comes last so that it overrides the shading.
        result = Vector3.Lerp(result, color, material.Glow);
        return new Vector4(Vector3.Clamp(result, Vector3.Zero, Vector3.One), material.Opacity);
    }

    private static float Step(float low, float high, float value)
    {
        // Clamped smoothstep; low and high must differ. A quarter of the way up gives 0.156.
        var t = Math.Clamp((value - low) / (high - low), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
