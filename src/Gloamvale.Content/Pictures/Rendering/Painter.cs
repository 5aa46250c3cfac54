/*
 * Turns clay into pixels in three steps: RayMarcher fills a grid of samples with colour, depth and
 * group, Outlined draws lines from the jumps in depth and the empty places, and Melt averages the
 * samples of each pixel. The overload with a box does this work. The one without finds a box
 * around all solids first and trims the result, and PaintFitted uses both, one to measure and one
 * to paint.
 */
using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>Turns clay into a picture: follows the rays, draws the outlines and averages the samples of each pixel.</summary>
internal static class Painter
{
    // A part in front draws its line onto what lies this far behind it.
    private const float EdgeBetweenParts = 0.022f;
    /// <summary>
    /// Larger than the edge between parts, so that gentle folds of one part stay free of lines. A
    /// step of 0.05 draws a line between two groups but not inside one.
    /// </summary>
    private const float EdgeWithinPart = 0.085f;

    public static Picture Paint(Clay clay, View view)
    {
        if (clay.Solids.Count == 0)
        {
            return Picture.Empty;
        }

        var stretch = new Vector3(clay.Stretch.X, clay.Stretch.Y, clay.Stretch.X);
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var solid in clay.Solids)
        {
            // A carving solid only takes away, so it can't widen the picture.
            if (solid.Carves)
            {
                continue;
            }

            var seen = view.Project(solid.Center * stretch);
            // Stretching turns the bounding sphere into an ellipsoid; the larger factor still
            // encloses it.
            var reach = new Vector2(solid.Radius * MathF.Max(stretch.X, stretch.Y));
            low = Vector2.Min(low, new Vector2(seen.X, seen.Y) - reach);
            high = Vector2.Max(high, new Vector2(seen.X, seen.Y) + reach);
        }
        // Room for the outline, which lies outside the solids. With 100 pixels to the unit, an
        // outline of 3 and solids from -0.5 to 0.5, left is -50 - 5 = -55 and the width 55 + 55 =
        // 110.
        var margin = (int)view.Outline + 2;
        var left = (int)MathF.Floor(low.X * view.PixelsPerUnit) - margin;
        var top = (int)MathF.Floor(-high.Y * view.PixelsPerUnit) - margin;
        var width = (int)MathF.Ceiling(high.X * view.PixelsPerUnit) + margin - left;
        var height = (int)MathF.Ceiling(-low.Y * view.PixelsPerUnit) + margin - top;
        return Paint(clay, view, left, top, width, height).Trimmed();
    }

    /// <summary>Paints a square with the clay in its middle, as large as fits there but at most so many times its own size.</summary>
    public static Picture PaintFitted(Clay clay, View view, int size, float mostScale)
    {
        const float Filled = 0.92f;
        // A trial with one sample per pixel, just to measure. If it is 200 pixels wide and 120
        // high and the square has 100, the scale becomes 0.92 * 100 / 200 = 0.46, unless mostScale
        // is lower.
        var seen = Paint(clay, view with { Samples = 1 });
        var scale = MathF.Min(mostScale, Filled * size / Math.Max(seen.Width, seen.Height));
        var corner = new Vector2(seen.Left + seen.Width / 2f, seen.Top + seen.Height / 2f) * scale - new Vector2(size / 2f);
        var fitted = Paint(clay, view with { PixelsPerUnit = view.PixelsPerUnit * scale }, (int)corner.X, (int)corner.Y, size, size);
        // The box was laid around the clay's middle; from here on the origin is the middle of the
        // square.
        return fitted with { Left = -size / 2, Top = -size / 2 };
    }

    /// <summary>Paints just the given box, in pixels from the origin.</summary>
    public static Picture Paint(Clay clay, View view, int left, int top, int width, int height)
    {
        // Rows count downwards but units upwards, hence the minus.
        var corner = new Vector2(left, -top) / view.PixelsPerUnit;
        var samples = RayMarcher.March(clay, view, corner, width * view.Samples, height * view.Samples);
        return new Picture(left, top, width, height, Melt(samples, Outlined(samples, view), view.Samples, width, height));
    }

    /// <summary>
    /// Writes to an array of its own and reads only the samples, so a line never gives rise to
    /// another line. With an outline of 0 both disks are empty and the colours pass unchanged.
    /// </summary>
    private static Vector4[] Outlined(Samples samples, View view)
    {
        var reach = view.Outline * view.Samples;
        var inner = Disk(reach * 0.62f);
        var outer = Disk(reach);
        var result = new Vector4[samples.Color.Length];
        for (var y = 0; y < samples.Height; y++)
        {
            for (var x = 0; x < samples.Width; x++)
            {
                var index = y * samples.Width + x;
                var group = samples.Group[index];
                var color = samples.Color[index];
                if (group == Samples.Nothing)
                {
                    if (Nearest(samples, x, y, outer) is { } edge)
                    {
                        // The line takes the opacity of the surface it borders, so a translucent
                        // figure gets a translucent outline.
                        result[index] = new Vector4(Vector3.Lerp(Palette.Outline, new Vector3(edge.X, edge.Y, edge.Z) * 0.4f, 0.22f), edge.W);
                    }
                }
                else if (IsBehind(samples, x, y, index, inner))
                {
                    // A hidden surface has no colour to mix with, so the line on it is drawn in
                    // full.
                    result[index] = color.W > 0 ? new Vector4(Vector3.Lerp(new Vector3(color.X, color.Y, color.Z), Palette.Outline, 0.72f), color.W) : new Vector4(Palette.Outline, 1);
                }
                else
                {
                    result[index] = color;
                }
            }
        }
        return result;
    }

    private static Vector4? Nearest(Samples samples, int x, int y, (int X, int Y)[] disk)
    {
        foreach (var (dx, dy) in disk)
        {
            var (nx, ny) = (x + dx, y + dy);
            // As unsigned numbers negative coordinates become huge, so one comparison checks both
            // ends. Surfaces with opacity 0 are passed over and cast no outline.
            if ((uint)nx < (uint)samples.Width && (uint)ny < (uint)samples.Height && samples.Color[ny * samples.Width + nx].W > 0)
            {
                return samples.Color[ny * samples.Width + nx];
            }
        }
        return null;
    }

    private static bool IsBehind(Samples samples, int x, int y, int index, (int X, int Y)[] disk)
    {
        var (group, depth) = (samples.Group[index], samples.Depth[index]);
        foreach (var (dx, dy) in disk)
        {
            var (nx, ny) = (x + dx, y + dy);
            if ((uint)nx >= (uint)samples.Width || (uint)ny >= (uint)samples.Height)
            {
                continue;
            }

            var other = ny * samples.Width + nx;
            if (samples.Color[other].W > 0
                && depth - samples.Depth[other] > (samples.Group[other] == group ? EdgeWithinPart : EdgeBetweenParts))
            {
                return true;
            }
        }
        return false;
    }

    // Nearest offsets first, so that an outline takes the colour it touches.
    private static (int X, int Y)[] Disk(float radius)
    {
        var whole = (int)radius;
        // A radius of 1.5 gives the four direct neighbours and then the four diagonal ones. The
        // centre is left out.
        return [.. from y in Enumerable.Range(-whole, 2 * whole + 1)
                   from x in Enumerable.Range(-whole, 2 * whole + 1)
                   let distance = x * x + y * y
                   where distance > 0 && distance <= radius * radius
                   orderby distance
                   select (x, y)];
    }

    private static byte[] Melt(Samples samples, Vector4[] colors, int perPixel, int width, int height)
    {
        var pixels = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var sum = Vector4.Zero;
                for (var sy = 0; sy < perPixel; sy++)
                {
                    for (var sx = 0; sx < perPixel; sx++)
                    {
                        var color = colors[(y * perPixel + sy) * samples.Width + x * perPixel + sx];
                        // Colours are weighted by opacity, so empty samples don't darken the rim.
                        // One opaque red sample among four gives pure red with an opacity of 64,
                        // not a dark red.
                        sum += new Vector4(new Vector3(color.X, color.Y, color.Z) * color.W, color.W);
                    }
                }
                if (sum.W <= 0)
                {
                    continue;
                }

                var at = (y * width + x) * 4;
                pixels[at] = ToByte(sum.X / sum.W);
                pixels[at + 1] = ToByte(sum.Y / sum.W);
                pixels[at + 2] = ToByte(sum.Z / sum.W);
                pixels[at + 3] = ToByte(sum.W / (perPixel * perPixel));
            }
        }
        return pixels;
    }

    /// <summary>
    /// Adding a half rounds to the nearest step, and values outside 0 to 1 are clipped instead of
    /// wrapping around.
    /// </summary>
    private static byte ToByte(float value) => (byte)Math.Clamp(value * 255 + 0.5f, 0, 255);
}
