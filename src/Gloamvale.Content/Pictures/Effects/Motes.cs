/*
 * Draws the single pictures that the effect sprites move about, turn and fade. Solid ones are
 * modelled in clay, in units with y upwards, and painted through View or Bare; flat ones are
 * sketched with Skia, in pixels with the origin in the middle and y downwards. Sketch.Draw takes
 * half the width and half the height, so a shape has to stay within these distances of the origin.
 * Each call draws a new picture, and for that reason the factories make one before a loop when
 * several additions can share it.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>Small pictures that effects are made of.</summary>
internal static class Motes
{
    private const float Cell = AnimatedSprite.UsualPixelsPerUnit * FigureSheet.UnitsPerCell;
    private static readonly View View = new(Cell, 20) { Outline = 1.5f };
    /// <summary>
    /// Static fields are set in the order in which they are written, so this one has to stay below
    /// View, which it copies.
    /// </summary>
    private static readonly View Bare = View with { Outline = 0 };

    /// <summary>A round cloud, soft enough to melt into the next one.</summary>
    public static Picture Puff(string color, float size = 0.2f)
    {
        var lit = Palette.Parse(color);
        // The shade is four fifths of the lit colour, mixed with one fifth of a dull violet. A
        // channel at 1 gives 0.73 in red, 0.716 in green and 0.76 in blue. Bare leaves out the
        // outline, which would otherwise draw a border between neighbouring puffs.
        return Painter.Paint(Lumps(new Material(lit) { Gloss = 0, Shade = Vector3.Lerp(lit * 0.8f, new Vector3(0.45f, 0.38f, 0.6f), 0.2f), Opacity = 0.94f }, size), Bare);
    }

    public static Picture Bubble(string color, float size = 0.09f)
    {
        var clay = new Clay();
        clay.Ball(new Material(Palette.Parse(color)) { Gloss = 1, Opacity = 0.88f }, Vector3.Zero, size);
        return Painter.Paint(clay, View);
    }

    public static Picture Shard(string color, float length, float width = 0.05f)
    {
        var clay = new Clay();
        clay.Crystal(new Material(Palette.Parse(color)) { Glow = 0.3f, Gloss = 0.9f }, Vector3.Zero, width, length, 5, 0.35f);
        return Painter.Paint(clay, View);
    }

    public static Picture Rock(string color, float size = 0.06f)
    {
        var clay = new Clay();
        // Three unequal sides and a turn about each axis keep the rock from looking like a die.
        clay.Box(new Material(Palette.Parse(color)), Vector3.Zero, new Vector3(size, size * 0.8f, size * 0.9f), size * 0.3f, turn: new Vector3(20, 30, 12));
        return Painter.Paint(clay, View);
    }

    /// <summary>One tongue of fire, from hot heart to dark rim.</summary>
    public static Picture Flame(string rim, string middle, string heart, float height, float lean)
    {
        var clay = new Clay();
        // The rim is the widest and tallest tongue and stands at the back; middle and heart are
        // smaller and nearer. Coming nearer by some distance also lifts a tongue by 0.36 of it,
        // about the tangent of 20 degrees, so that in a view tilted by that much the inner colours
        // do not slide down. For the heart that is 0.6 forwards and 0.216 up, in parts of the
        // height.
        Tongue(rim, 1, 1, 0);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The two side licks differ in height, 0.6 on the left and 0.48 on the right, so that
            // the flame is not a mirror image. Only their tips follow the lean; the feet stay in
            // place.
            clay.Limb(new Material(Palette.Parse(rim)) { Flat = true }, new Vector3(side * height * 0.15f, height * 0.1f, 0), new Vector3(side * height * 0.3f + lean, height * (0.54f - side * 0.06f), 0), height * 0.155f, 0.004f, 0.03f);
        }

        Tongue(middle, 0.72f, 0.72f, 0.3f);
        Tongue(heart, 0.42f, 0.45f, 0.6f);
        return Painter.Paint(clay, Bare);

        // Each colour stands a little nearer than the one around it.
        void Tongue(string color, float width, float tall, float near) => clay.Part().Chain(new Material(Palette.Parse(color)) { Flat = true },
        [
            (new Vector3(0, height * (0.16f * width + near * 0.36f), height * near), height * 0.25f * width), (new Vector3(lean * 0.4f, height * (0.55f * tall + near * 0.36f), height * near), height * 0.16f * width),
            (new Vector3(lean, height * (tall + near * 0.36f), height * near), 0.004f),
        ], 0.03f);
    }

    public static Picture Spark(SKColor color, float radius) => Sketch.Draw(radius * 1.5f, radius * 1.5f, sketch =>
    {
        // The halo goes down first and reaches 1.5 times the radius, just to the edge of the
        // sketch. The white star is smaller than the coloured one and leaves it a rim.
        Glow(sketch, color.WithAlpha(170), radius * 1.5f);
        sketch.Star(radius, radius * 0.22f, 4, color);
        sketch.Star(radius * 0.7f, radius * 0.17f, 4, SKColors.White);
    });

    public static Picture Glow(SKColor color, float radius) => Sketch.Draw(radius, radius, sketch => Glow(sketch, color, radius));

    /// <summary>A ring of light; a flat one lies on the ground.</summary>
    public static Picture Ring(SKColor color, float radius, float flatness = 1, float width = 5) => Sketch.Draw(radius + width * 2, radius + width * 2, sketch =>
    {
        // One paint serves three strokes, from wide and faint to narrow and white, each covering
        // the middle of the one before. With a width of 5 they measure 11, 5 and 2 pixels.
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = width * 2.2f, Color = color.WithAlpha(90) };
        sketch.Skia.DrawOval(0, 0, radius, radius * flatness, line);
        line.StrokeWidth = width;
        line.Color = color;
        sketch.Skia.DrawOval(0, 0, radius, radius * flatness, line);
        line.StrokeWidth = width * 0.4f;
        line.Color = SKColors.White;
        sketch.Skia.DrawOval(0, 0, radius, radius * flatness, line);
    });

    /// <summary>The half of a ground ring that lies behind a figure, or the one before it.</summary>
    public static Picture HalfRing(SKColor color, float radius, bool isFront) => Sketch.Draw(radius + 12, radius + 12, sketch =>
    {
        // The clip must be set before the ring is drawn. As y grows downwards here, the front half
        // is the one with y above zero, and both halves meet at y = 0 without overlap.
        sketch.Skia.ClipRect(isFront ? new SKRect(-200, 0, 200, 200) : new SKRect(-200, -200, 200, 0));
        sketch.Draw(Ring(color, radius, 0.4f), 0, 0);
    });

    /// <summary>A flat sign with a dark rim, cut out of corner points in pixels.</summary>
    public static Picture Sign(SKColor color, params SKPoint[] corners) => Sketch.Draw(60, 60, sketch => sketch.Outlined(corners, color));

    public static Picture Arrow(SKColor color, bool isUp)
    {
        // With y growing downwards, -1 puts the tip at -24, the top, and the end of the shaft at
        // 20.
        var way = isUp ? -1 : 1;
        return Sign(color, [new(0, 24 * way), new(21, 2 * way), new(9, 2 * way), new(9, -20 * way), new(-9, -20 * way), new(-9, 2 * way), new(-21, 2 * way)]);
    }

    /// <summary>
    /// Twelve corners go once round the cross. It is twice the size across and its arms are two
    /// thirds of the size wide: 12 gives 24 and 8.
    /// </summary>
    public static Picture Plus(SKColor color, float size) =>
        Sign(color, [new(-size / 3, -size), new(size / 3, -size), new(size / 3, -size / 3), new(size, -size / 3), new(size, size / 3), new(size / 3, size / 3), new(size / 3, size), new(-size / 3, size), new(-size / 3, size / 3), new(-size, size / 3), new(-size, -size / 3), new(-size / 3, -size / 3)]);

    /// <summary>
    /// The second five corners are the first five with both signs changed, so the letter looks the
    /// same upside down. A new corner in one half needs its partner in the other.
    /// </summary>
    public static Picture LetterZ(SKColor color, float size) =>
        Sign(color, [new(-size, -size), new(size, -size), new(size, -size * 0.5f), new(-size * 0.2f, size * 0.5f), new(size, size * 0.5f), new(size, size), new(-size, size), new(-size, size * 0.5f), new(size * 0.2f, -size * 0.5f), new(-size, -size * 0.5f)]);

    public static Picture Skull(string color)
    {
        var clay = new Clay();
        var bone = new Material(Palette.Parse(color)) { Gloss = 0.1f };
        clay.Ball(bone, new Vector3(0, 0.05f, 0), new Vector3(0.17f, 0.155f, 0.15f));
        clay.Box(bone, new Vector3(0, -0.1f, 0.04f), new Vector3(0.085f, 0.05f, 0.06f), 0.025f, 0.04f);
        // The dark shapes come after the bone they mark and are deep enough to cross its surface.
        // The eyes reach from 0.02 to 0.26 in depth, while the front of the skull lies at 0.15.
        clay.Paint(() =>
        {
            var dark = new Material(Palette.Outline) { Flat = true };
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Ball(dark, new Vector3(side * 0.07f, 0.03f, 0.14f), new Vector3(0.045f, 0.052f, 0.12f));
            }

            foreach (var x in (ReadOnlySpan<float>)[-0.03f, 0.03f])
            {
                clay.Box(dark, new Vector3(x, -0.13f, 0.1f), new Vector3(0.006f, 0.03f, 0.08f), 0);
            }
        });
        return Painter.Paint(clay, View);
    }

    /// <summary>A fork of lightning, standing on the origin.</summary>
    public static Picture Bolt(SKColor color, int seed, float height) => Sketch.Draw(70, height, sketch =>
    {
        // A fixed seed gives the same bolt on each run. The sideways steps are drawn joint by
        // joint from this one source, so an extra draw in the loop would change the shape.
        var random = new Random(seed);
        List<SKPoint> left = [], right = [];
        const int Joints = 7;
        for (var i = 0; i <= Joints; i++)
        {
            // Joint 0 is at the top, at -height, and joint 7 at 0. The last one has x = 0 and
            // hardly any width, which sets the point of the bolt on the origin. Down to joint 6
            // the half width falls from 9 to 4.8.
            var y = -height * (1 - (float)i / Joints);
            var x = i == Joints ? 0 : random.NextSingle() * 40 - 20;
            var width = i == Joints ? 0.5f : 9 - i * 0.7f;
            left.Add(new SKPoint(x - width, y));
            // Inserting at the front makes the right side run from the foot up, so left followed
            // by right is one outline that does not cross itself.
            right.Insert(0, new SKPoint(x + width, y + 4));
        }
        using var glow = new SKPaint { IsAntialias = true, Color = color.WithAlpha(150), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        SKPoint[] corners = [.. left, .. right];
        sketch.Shape(corners, glow);
        sketch.Shape(corners, color);
        // The corner opposite to i is Length - 1 - i, thanks to the reversed right side. Half
        // their sum is the middle, and 0.2 of their difference leaves 40 percent of the width:
        // corners at -9 and 9 become -3.6 and 3.6. This draws the white core inside the coloured
        // bolt.
        sketch.Shape([.. corners.Select((corner, i) => new SKPoint((corner.X + corners[corners.Length - 1 - i].X) / 2 + (corner.X - corners[corners.Length - 1 - i].X) * 0.2f, corner.Y))], SKColors.White);
    });

    /// <summary>A crescent of light that opens to the right, its tips tapering off.</summary>
    public static Picture Crescent(SKColor rim, SKColor heart, float radius, float thickness) => Sketch.Draw(radius * 1.1f, radius * 1.1f, sketch =>
    {
        Moon(rim, 1, thickness);
        Moon(heart, 0.95f, thickness * 0.55f);

        void Moon(SKColor color, float size, float thick)
        {
            // Corners 0 to 24 follow the outer arc and 25 to 48 come back along the inner one. The
            // arcs share the slot count unevenly: the first step has no inner corner, as 49 - 0
            // would lie past the end of the array.
            var corners = new SKPoint[49];
            for (var i = 0; i < 25; i++)
            {
                // The angle runs from -1.25 to 1.25 radians, and the minus before the cosine turns
                // the bulge to the left.
                var (sin, cos) = MathF.SinCos((i / 24f - 0.5f) * 2.5f);
                corners[i] = new SKPoint(-cos * radius * size, sin * radius * size);
                if (i > 0)
                {
                    // The thickness goes with the square of the cosine: full in the middle, about
                    // a tenth at the tips.
                    corners[49 - i] = new SKPoint(-cos * radius * size + thick * radius * cos * cos, sin * radius * size * 0.99f);
                }
            }
            sketch.Shape(corners, color);
        }
    });

    private static void Glow(Sketch sketch, SKColor color, float radius)
    {
        using var paint = new SKPaint { IsAntialias = true };
        // The alphas are parts of the caller's own, so a faint colour gives a faint glow: 200
        // falls to 90 at 0.4 of the radius and to 0 at the edge. Keeping the same colour at alpha
        // 0 stops the rim from turning dark.
        paint.Shader = SKShader.CreateRadialGradient(default, radius, [color, color.WithAlpha((byte)(color.Alpha * 0.45f)), color.WithAlpha(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
        sketch.Skia.DrawCircle(0, 0, radius, paint);
    }

    private static Clay Lumps(Material cloud, float size)
    {
        var clay = new Clay();
        clay.Ball(cloud, Vector3.Zero, size * 0.72f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.3f);
            // Six lumps lie round the middle ball, with radii of 0.4 and 0.49 of the size in turn,
            // so that the edge is uneven. The position is multiplied by the size too, which keeps
            // the shape the same for a small and a large cloud.
            clay.Ball(cloud, new Vector3(sin * 0.6f, cos * 0.52f, 0.1f) * size, size * (0.4f + i % 2 * 0.09f), size * 0.35f);
        }
        return clay;
    }
}
