/*
 * Builds the looping marks for states such as sleep, poison or a seal. Most entries make one still
 * picture and hand it to Bob, which lets it float beside the head; Sleep, Confusion and Chevrons
 * move several copies by themselves. The pictures come from Motes, from a sketch or, through
 * Solid, from a clay shape. Every sprite has a single clip named "mark" and is set to play at
 * once. Effects adds "status_" before each key for the output name.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Things;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>The small signs beside a head that say what ails or helps it. They run without being asked.</summary>
internal static class StatusMarks
{
    // Beside the head, from the figure's middle. Above it, a mark would lie on the face of whoever stands to the north.
    private const float Side = 16;
    private const float Height = 17;

    /// <summary>
    /// The values are functions, so a picture is drawn when its entry is called and not when the
    /// table is made.
    /// </summary>
    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new()
    {
        ["sleep"] = Sleep,
        ["confusion"] = Confusion,
        ["blindness"] = () => Bob(Sketch.Draw(40, 40, sketch => Eye(sketch, isCrossed: true))),
        ["eyewash"] = () => Bob(Sketch.Draw(40, 40, sketch => Eye(sketch, isCrossed: false))),
        ["fast"] = () => Chevrons(new SKColor(0xFF, 0x8A, 0x3C), isFast: true),
        ["slow"] = () => Chevrons(new SKColor(0x6A, 0x9C, 0xFF), isFast: false),
        ["seal"] = () => Bob(Solid(Lock)),
        ["adversity"] = () => Bob(Both()),
        ["invincible"] = () => Bob(Motes.Sign(new SKColor(0xFF, 0xD2, 0x4A), Star(24, 11))),
        ["poison"] = () => Bob(Motes.Skull("#B4E05A")),
        ["crystal"] = () => Bob(Solid(clay => clay.Crystal(Paints.Gem("#6FDDFF"), Vector3.Zero, 0.11f, 0.2f, 6, 0.3f))),
        ["shadowbind"] = () => Bob(Solid(Nail)),
        ["reflection"] = () => Bob(Solid(clay => clay.In(Matrix4x4.CreateScale(0.95f), () => Shields.All[9](clay)))),
        ["awakening"] = () => Bob(Motes.Flame("#E0308A", "#FF7AC0", "#FFE4F2", 0.34f, 0.02f)),
        ["destruct"] = () => Bob(Solid(Bomb)),
        ["capture_rate_up"] = () => Bob(Charms.Heart(new SKColor(0xFF, 0x6E, 0x9C))),
    };

    private static AnimatedSprite Bob(Picture picture)
    {
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        // Height and scale each make one whole wave in the 60 frames, so the loop has no jump. The
        // mark moves between 15.5 and 18.5, and its scale between 0.58 and 0.66.
        sprite.Clip("mark", 60).Add(picture, 0, 60, t => new Moment(Side, Height + 1.5f * MathF.Sin(t * MathF.Tau)) { Scale = 0.62f + 0.04f * MathF.Cos(t * MathF.Tau) });
        return sprite;
    }

    private static AnimatedSprite Sleep()
    {
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        var clip = sprite.Clip("mark", 90);
        var letter = Motes.LetterZ(new SKColor(0xD4, 0xE4, 0xFF), 13);
        for (var i = 0; i < 3; i++)
        {
            // Letters start every 30 frames and live for 44, so two overlap. The third would end
            // at 104; it is cut to the clip's 90 and runs through the same path in 30 frames.
            // Opacity is 0 at both ends of a span, which hides the jump when the clip starts
            // again.
            clip.Add(letter, i * 30, Math.Min(90, i * 30 + 44), t => new Moment(Side - 6 + 8 * t, Height - 11 + 14 * t) { Scale = 0.45f + 0.4f * t, Rotation = -10, Opacity = 5 * MathF.Min(t, 1 - t) });
        }

        return sprite;
    }

    private static AnimatedSprite Confusion()
    {
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        var clip = sprite.Clip("mark", 60);
        var star = Motes.Sign(new SKColor(0xFF, 0xD7, 0x5E), Star(14, 6));
        for (var i = 0; i < 3; i++)
        {
            clip.Add(star, 0, 60, t =>
            {
                // The stars keep a third of a circle apart and make one whole turn in the clip.
                var (sin, cos) = MathF.SinCos((t + i / 3f) * MathF.Tau);
                // The circle is flattened to 15 by 4 to look like a ring round the head. A high
                // sine is the far side: there the star has scale 0.6, and on the near side 1.
                return new Moment(cos * 15, Height + 4 + sin * 4) { Scale = 0.8f - 0.2f * sin };
            });
        }

        return sprite;
    }

    private static AnimatedSprite Chevrons(SKColor color, bool isFast)
    {
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        var clip = sprite.Clip("mark", isFast ? 30 : 80);
        // The sign mirrors the chevron and its movement, so that fast points to the right and slow
        // to the left.
        var way = isFast ? 1 : -1;
        var chevron = Motes.Sign(color, [new(-9 * way, -15), new(9 * way, 0), new(-9 * way, 15), new(-1 * way, 0)]);
        for (var i = 0; i < 2; i++)
        {
            // The two stand 8 apart, and the second follows one radian behind the first. The span
            // is taken from the clip, so both lengths, 30 and 80, are filled with one whole wave.
            clip.Add(chevron, 0, clip.Frames, t => new Moment(Side + (i - 0.5f) * 8 + way * 3 * MathF.Sin(t * MathF.Tau - i), Height) { Scale = 0.7f });
        }

        return sprite;
    }

    /// <summary>
    /// Ten corners, 36 degrees apart, lie on the radius and on the waist in turn. Corner 0 is (0,
    /// -radius), the top point, because y grows downwards in a sketch.
    /// </summary>
    private static SKPoint[] Star(float radius, float waist) =>
        [.. Enumerable.Range(0, 10).Select(i => new SKPoint(MathF.Sin(i * MathF.PI / 5) * (i % 2 == 0 ? radius : waist), -MathF.Cos(i * MathF.PI / 5) * (i % 2 == 0 ? radius : waist)))];

    private static Picture Both() => Sketch.Draw(50, 40, sketch =>
    {
        sketch.Draw(Motes.Arrow(new SKColor(0xFF, 0x6A, 0x5C), true), -17, 0);
        sketch.Draw(Motes.Arrow(new SKColor(0x6A, 0xB4, 0xFF), false), 17, 0);
    });

    private static void Eye(Sketch sketch, bool isCrossed)
    {
        // The sine times its own absolute value keeps the sign but flattens the curve towards the
        // corners, which makes an almond and not an oval. At 30 degrees the lid is at 3.5, where
        // an oval would be at 7.
        SKPoint[] lids = [.. Enumerable.Range(0, 32).Select(i => new SKPoint(MathF.Cos(i * MathF.Tau / 32) * 26, MathF.Sin(i * MathF.Tau / 32) * 14 * MathF.Abs(MathF.Sin(i * MathF.Tau / 32))))];
        sketch.Outlined(lids, new SKColor(0xFF, 0xF8, 0xEC));
        using var paint = new SKPaint { IsAntialias = true, Color = isCrossed ? new SKColor(0x6A, 0x5C, 0x96) : new SKColor(0x3E, 0xB4, 0xE8) };
        sketch.Skia.DrawCircle(0, 0, 9.5f, paint);
        // The same paint goes on to the pupil, so the iris must be drawn before the colour
        // changes.
        paint.Color = new SKColor(0x29, 0x1A, 0x33);
        sketch.Skia.DrawCircle(0, 0, 4.5f, paint);
        if (isCrossed)
        {
            // The bar comes last so that it lies over the whole eye; the open eye gets a glint in
            // its place.
            sketch.Outlined([new(-22, 18), new(-17, 23), new(22, -18), new(17, -23)], new SKColor(0xE8, 0x48, 0x40));
        }
        else
        {
            sketch.Star(9, 2.2f, 4, SKColors.White);
        }
    }

    /// <summary>
    /// Shapes are painted through the view that figures use, not through the one in Motes.
    /// </summary>
    private static Picture Solid(Action<Clay> shape)
    {
        var clay = new Clay();
        shape(clay);
        return Painter.Paint(clay, FigureSheet.View);
    }

    private static void Lock(Clay clay)
    {
        // The shackle is a whole ring set upright, with its lower part sunk in the violet body.
        // Moving one of them alone would show the rest of the ring or leave a gap.
        clay.Part().Ring(Paints.Silver, new Vector3(0, 0.06f, 0), 0.085f, 0.026f, turn: new Vector3(90, 0, 0));
        clay.Part().Box(Paints.Violet, new Vector3(0, -0.05f, 0), new Vector3(0.14f, 0.11f, 0.06f), 0.03f);
        clay.Part().Ball(Paints.Gold, new Vector3(0, -0.04f, 0.06f), 0.035f);
    }

    private static void Nail(Clay clay)
    {
        // The radius grows from 0.01 at the bottom to 0.045 at the top, so the point is down and
        // the disc above closes the wide end as a head.
        clay.Part().Limb(Paints.Steel, new Vector3(0, -0.2f, 0), new Vector3(0, 0.1f, 0), 0.01f, 0.045f);
        clay.Part().Disc(Paints.Steel, new Vector3(0, 0.14f, 0), 0.1f, 0.03f, 0.02f);
    }

    private static void Bomb(Clay clay)
    {
        clay.Part().Ball(Paints.Black, new Vector3(0, -0.03f, 0), 0.15f);
        clay.Part().Disc(Paints.Iron, new Vector3(0.03f, 0.12f, 0), 0.05f, 0.03f, 0.01f);
        // The fuse begins just above the cap and ends just below the glowing ball, so these three
        // have to be moved together.
        clay.Part().Limb(Paints.Bone, new Vector3(0.03f, 0.14f, 0), new Vector3(0.09f, 0.21f, 0), 0.018f, 0.015f);
        clay.Part().Ball(Paints.Gem("#FF8A3C"), new Vector3(0.1f, 0.23f, 0), 0.04f);
    }
}
