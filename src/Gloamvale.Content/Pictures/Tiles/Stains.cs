/*
 * Draws flat floor marks with Skia around the origin of a sketch. Most methods return a recipe: a
 * function that parses its colours and draws one picture when it is given a Random, so a tile set
 * can keep recipes in an array. PaintCrack and PaintGrain instead paint into a sketch that the
 * caller already has; Crack passes its own on, and tile sets call them from PaintFloor. Random
 * values are taken in sequence, so adding or reordering a call changes the marks that follow from
 * the same Random.
 */
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Marks that lie flush with the floor.</summary>
internal static class Stains
{
    /// <summary>Moss, sand, ash or water: blots that run together, with lighter flecks on them.</summary>
    public static Func<Random, Picture> Patch(string color, string flecks) => random => Sketch.Draw(48, 40, sketch =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse(color) };
        foreach (var (number, place) in random.Spread(13, 35))
        {
            // Blots shrink with their number: 0 gives 17 and 11 gives 2.7. From 12 on the minimum
            // of 2.5 holds; without it the size would turn negative at 14.
            var size = MathF.Max(2.5f, 17 - number * 1.3f);
            sketch.Skia.DrawOval(place.X, place.Z, size, size * 0.7f, paint);
        }

        // The same paint is recoloured, and the flecks must come after the blots to stay visible
        // on them.
        paint.Color = SKColor.Parse(flecks);
        foreach (var (_, place) in random.Spread(7, 19))
        {
            sketch.Skia.DrawOval(place.X, place.Z, random.Between(2, 5), 1.6f, paint);
        }
    });

    /// <summary>Fallen leaves or petals.</summary>
    public static Func<Random, Picture> Leaves(params string[] colors) => random => Sketch.Draw(48, 40, sketch =>
    {
        // The curves bend towards y = -8 and 8 but reach only half of that, so a leaf is 16 long
        // and 8 wide. It lies around the origin so that it can turn about its own middle.
        using var leaf = SKPath.ParseSvgPathData("M-8,0 Q-1,-8 8,0 Q-1,8 -8,0 Z");
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var (number, place) in random.Spread(6, 34))
        {
            // Skia applies the last call to the shape first: a leaf is scaled, then turned, then
            // moved to its place. Restore drops all three, or each leaf would inherit the
            // transforms of the one before.
            sketch.Skia.Save();
            sketch.Skia.Translate(place.X, place.Z);
            sketch.Skia.RotateDegrees(random.Between(0, 180));
            sketch.Skia.Scale(random.Between(0.7f, 1.1f));
            // Colours repeat when there are more leaves than colours. At least one is needed, as a
            // remainder by zero throws.
            paint.Color = SKColor.Parse(colors[number % colors.Length]);
            sketch.Skia.DrawPath(leaf, paint);
            sketch.Skia.Restore();
        }
    });

    /// <summary>The marks of somebody who slid.</summary>
    public static Func<Random, Picture> Scratches(string color) => random => Sketch.Draw(48, 40, sketch =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse(color) };
        // Turning the whole canvas once keeps the three strokes parallel, at 9 units from each
        // other.
        sketch.Skia.RotateDegrees(random.Between(-50, 50));
        for (var i = -1; i <= 1; i++)
        {
            sketch.Skia.DrawOval(random.Between(-8, 8), i * 9, random.Between(16, 32), 1.8f, paint);
        }
    });

    /// <summary>An inlaid moon, worn flush so that nobody tries to pick it up.</summary>
    public static Func<Random, Picture> Crescent(string color) => random => Sketch.Draw(30, 30, sketch =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse(color) };
        sketch.Skia.RotateDegrees(random.Between(0, 360));
        sketch.Skia.DrawCircle(0, 0, 26, paint);
        // Clear wipes pixels to transparent instead of painting. The second circle reaches from x
        // = -13 to 31 and the first from -26 to 26, so a sickle remains that is 13 wide at its
        // thickest.
        paint.BlendMode = SKBlendMode.Clear;
        sketch.Skia.DrawCircle(9, 0, 22, paint);
    });

    /// <param name="color">The crack itself.</param>
    /// <param name="glow">What shines out of it, if anything.</param>
    public static Func<Random, Picture> Crack(string color, string? glow = null) => random => Sketch.Draw(54, 54, sketch =>
    {
        // Both ends lie 36 from the middle in opposite directions, so the crack crosses the centre
        // region at any angle.
        var (sin, cos) = MathF.SinCos(random.Between(0, MathF.Tau));
        PaintCrack(sketch, random, new SKPoint(sin * 36, cos * 36), new SKPoint(-sin * 36, -cos * 36), 3.4f, color, glow);
    });

    /// <summary>A jagged line with two side branches, thinner towards its end.</summary>
    public static void PaintCrack(Sketch sketch, Random random, SKPoint from, SKPoint to, float width, string color, string? glow = null)
    {
        const int Joints = 6;
        var step = new SKPoint((to.X - from.X) / Joints, (to.Y - from.Y) / Joints);
        // The lines are collected before anything is drawn, because the glow and the crack must
        // follow the same random path.
        List<(SKPoint From, SKPoint To, float Width)> lines = [];
        var last = from;
        for (var i = 1; i <= Joints; i++)
        {
            // Odd joints swing to one side and even ones to the other, which makes the zigzag. The
            // offset is a share of the step's length, at right angles to it. The last joint swings
            // too, so the line ends near the target and not exactly on it.
            var aside = random.Between(0.1f, 0.55f) * (i % 2 * 2 - 1);
            var next = new SKPoint(from.X + step.X * i - step.Y * aside, from.Y + step.Y * i + step.X * aside);
            // The factor falls from about 1.02 at the first line to 0.35 at the sixth; a width of
            // 3.4 ends at about 1.2.
            lines.Add((last, next, width * (1.15f - 0.8f * i / Joints)));
            if (i is 2 or 3)
            {
                // A branch leaves on the side its joint swung to. Joints 2 and 3 swing opposite
                // ways, so the two branches do as well.
                var side = MathF.Sign(aside) * 1.1f;
                lines.Add((next, next + new SKPoint(step.X * 0.7f - step.Y * side, step.Y * 0.7f + step.X * side), width * 0.42f));
            }

            last = next;
        }

        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
        if (glow is not null)
        {
            // The blurred, wider stroke goes first so that the crack stays sharp on top. The
            // filter sits on the shared paint and has to be removed before the second stroke.
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.5f);
            Stroke(glow, 2.8f);
            paint.MaskFilter = null;
        }

        Stroke(color, 1);

        void Stroke(string ink, float thickness)
        {
            paint.Color = SKColor.Parse(ink);
            foreach (var line in lines)
            {
                paint.StrokeWidth = line.Width * thickness;
                sketch.Skia.DrawLine(line.From, line.To, paint);
            }
        }
    }

    /// <summary>Faint clouds and pits, which keep a large stone from looking like a blank.</summary>
    public static void PaintGrain(Sketch sketch, int seed, byte strength)
    {
        // A generator of its own makes the grain depend on the seed alone, so equal seeds give
        // equal grain.
        var random = new Random(seed);
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < 26; i++)
        {
            // The first 8 blots are large clouds at half strength, the other 18 small pits at full
            // strength. White and dark take turns.
            var size = i < 8 ? random.Between(10, 20) : random.Between(1.2f, 3.2f);
            paint.Color = (i % 2 == 0 ? SKColors.White : new SKColor(0x20, 0x14, 0x38)).WithAlpha(i < 8 ? (byte)(strength / 2) : strength);
            // The range shrinks with the size, so no blot reaches further than 53 from the centre:
            // one of size 20 has its middle within 33. On a tile of 120 pixels that leaves a
            // margin of 7.
            sketch.Skia.DrawOval(random.Between(size - 53, 53 - size), random.Between(size - 53, 53 - size), size, size * 0.65f, paint);
        }
    }
}
