/*
 * Builds the sprites for leaving, changing places, the monster crystal and the three-part beam
 * with its charge. The table names one factory for each, and Effects merges it with the others. A
 * factory opens clips on a new sprite and adds pictures with a span of frames and a function of
 * progress t, which runs from 0 to 1 over the span. Most pictures come from Motes; Column and Band
 * draw the shafts of light, and the crystal is modelled in clay. In a Moment y grows upwards,
 * whereas in a sketch it grows downwards.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>Going elsewhere, changing places, and what the great enemies call up.</summary>
internal static class Gates
{
    private static readonly SKColor Sky = new(0x7C, 0xDC, 0xFF);
    private static readonly SKColor Rose = new(0xFF, 0x7C, 0xB8);

    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new()
    {
        ["exit"] = Exit,
        ["replacement"] = () => Rings(Sky),
        ["exchange"] = () => Rings(Rose),
        ["monstorcrystal"] = MonsterCrystal,
        ["maoubeam_charge"] = Charge,
        ["maoubeam_beam"] = Beam,
    };

    private static AnimatedSprite Exit()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("exit", 44);
        // The column opens from about 0.19 of its width to 1.2 at t = 0.45 and is closed again
        // from t = 0.95 on. Opacity falls below 1 only in the last third.
        clip.Add(Column(Sky, 40), 0, 40, t => new Moment(0, 58) { ScaleX = MathF.Sin(MathF.Min(1, t + 0.05f) * MathF.PI) * 1.2f, Opacity = 3 - 3 * t });
        clip.Wave(Motes.Ring(Sky, 54, 0.42f), 0, 26, 0.3f, 1.2f, FigureSheet.Feet);
        clip.Rise(Motes.Spark(new SKColor(0xE4, 0xF8, 0xFF), 15), 10, 0, 26, 2, height: 80);
        return sprite;
    }

    // The ring's back half is clip 0 and its front half clip 1, so that a figure can stand in between.
    private static AnimatedSprite Rings(SKColor color)
    {
        var sprite = new AnimatedSprite();
        // The back clip has to be made first, as the clips are told apart by their number.
        foreach (var isFront in (ReadOnlySpan<bool>)[false, true])
        {
            var clip = sprite.Clip(isFront ? "front" : "back", 56);
            var half = Motes.HalfRing(color, 56, isFront);
            for (var i = 0; i < 3; i++)
            {
                // Each ring climbs 44 from the feet and sinks back. Opacity starts at 0.25,
                // reaches 1 at t = 0.15 and drops below 1 again after t = 0.8. The rings follow
                // seven frames apart, each 12 percent of full size smaller, and the last ends at
                // frame 54 of 56. Both halves use the same numbers, or the ring would come apart.
                clip.Add(half, i * 7, i * 7 + 40, t => new Moment(0, FigureSheet.Feet + 44 * MathF.Sin(t * MathF.PI)) { Scale = 1 - 0.12f * i, Opacity = 5 * MathF.Min(t + 0.05f, 1 - t) });
            }

            // Sparks belong to the front half alone; in both clips they would show twice.
            if (isFront)
            {
                clip.Rise(Motes.Spark(color, 14), 8, 6, 26, 3, height: 40);
            }
        }
        return sprite;
    }

    // Frames 30 to 90 are those in which the rules show a monster inside.
    private static AnimatedSprite MonsterCrystal()
    {
        var clay = new Clay();
        // Half opacity lets whatever stands inside show through.
        clay.Crystal(new Material(Palette.Parse("#9AE6FF")) { Glow = 0.35f, Gloss = 1, Opacity = 0.5f }, Vector3.Zero, 0.46f, 0.82f, 6, 0.35f);
        var crystal = Painter.Paint(clay, FigureSheet.View with { Pitch = 10 });
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("crystal", 118);
        clip.Add(Motes.Glow(Sky.WithAlpha(190), 100), 0, 112, t => new Moment(0, 40) { Scale = 0.7f + 0.4f * MathF.Sin(t * MathF.PI), Opacity = 2 * MathF.Sin(t * MathF.PI) }, order: -1);
        // The crystal has its full size by about frame 18 and starts to fade at frame 88. Moving
        // this span or these factors also moves the time in which a monster can be seen inside.
        clip.Add(crystal, 4, 100, t => new Moment(0, 40 + 2 * MathF.Sin(t * 12)) { ScaleX = MathF.Min(1, t * 7), ScaleY = MathF.Min(1, 0.3f + t * 5), Opacity = 8 - 8 * t });
        for (var i = 0; i < 14; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, spread the shards evenly round the circle
            // without visible rows. They start at frame 92, while the crystal is still fading, fly
            // outwards by 34 and sink with the square of t.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            clip.Add(Motes.Shard("#B8F0FF", 0.1f, 0.04f), 92, 117, t => new Moment(sin * (10 + 34 * t), 40 + cos * (14 + 34 * t) - 18 * t * t) { Rotation = i * 40 + t * 160, Opacity = 2 - 2 * t });
        }
        for (var i = 0; i < 6; i++)
        {
            // The glints follow one another every 13 frames, the last from 75 to 91, and sit on an
            // ellipse as narrow and tall as the crystal. Order 1 puts them over it.
            clip.Add(Motes.Spark(SKColors.White, 15), 10 + i * 13, 26 + i * 13, t => new Moment(MathF.Sin(i * 2.4f) * 15, 40 + MathF.Cos(i * 2.4f) * 26) { Scale = MathF.Sin(t * MathF.PI), Rotation = t * 60 }, order: 1);
        }

        return sprite;
    }

    private static AnimatedSprite Charge()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("charge", 52);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var start = i * 2;
            // The factor 1 - t draws each spark in a straight line from 48 away to the middle. One
            // starts every two frames, so the last arrives at frame 44, while the glow is still
            // growing.
            clip.Add(Motes.Spark(new SKColor(0xFF, 0x6A, 0xD0), 15), start, start + 18, t => new Moment(sin * 48 * (1 - t), cos * 48 * (1 - t)) { Scale = 1 - 0.5f * t, Opacity = 3 * t });
        }
        clip.Add(Motes.Glow(new SKColor(0xFF, 0x5A, 0xC8, 0xF0), 90), 4, 52, t => new Moment(0, 0) { Scale = 0.15f + 0.95f * t + 0.05f * MathF.Sin(t * 60), Opacity = 2 * t + 0.3f });
        clip.Add(Motes.Glow(SKColors.White, 46), 10, 52, t => new Moment(0, 0) { Scale = t });
        return sprite;
    }

    // The game puts the three parts together and stretches the bar, which hangs down from its origin.
    private static AnimatedSprite Beam()
    {
        // The three clips have the same 12 frames and each movement ends where it began: the sines
        // make one whole wave, and the star with four points makes a quarter turn. They can
        // therefore repeat side by side without a jump.
        var pink = new SKColor(0xFF, 0x5A, 0xC8);
        var sprite = new AnimatedSprite();
        var ball = sprite.Clip("ball", 12);
        ball.Add(Motes.Glow(pink, 74), 0, 12, t => new Moment(0, 0) { Scale = 1 + 0.08f * MathF.Sin(t * MathF.Tau) });
        ball.Add(Motes.Glow(SKColors.White, 50), 0, 12, _ => new Moment(0, 0));
        var bar = sprite.Clip("bar", 12);
        // Only the width pulses. The length must stay as Band drew it, or stretched bars would no
        // longer fit.
        bar.Add(Band(pink, 40, 120), 0, 12, t => new Moment(0, -20) { ScaleX = 1 + 0.08f * MathF.Sin(t * MathF.Tau) });
        var hit = sprite.Clip("hit", 12);
        hit.Add(Motes.Glow(pink, 90), 0, 12, t => new Moment(0, 0) { Scale = 1 + 0.12f * MathF.Sin(t * MathF.Tau) });
        hit.Add(Motes.Spark(new SKColor(0xFF, 0xB8, 0xE8), 52), 0, 12, t => new Moment(0, 0) { Rotation = t * 90 });
        return sprite;
    }

    private static Picture Column(SKColor color, float halfWidth) => Sketch.Draw(halfWidth, 210, sketch =>
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(-halfWidth, 0), new SKPoint(halfWidth, 0), [color.WithAlpha(0), color.WithAlpha(210), SKColors.White, color.WithAlpha(210), color.WithAlpha(0)], [0, 0.3f, 0.5f, 0.7f, 1], SKShaderTileMode.Clamp);
        sketch.Skia.DrawRect(-halfWidth, -210, halfWidth * 2, 420, paint);
        // DstIn keeps what is already drawn and multiplies it by the alpha of this second
        // gradient, so only the alpha of its colours counts. It softens the top 35 percent of the
        // height, 147 of 420, and the bottom 10 percent. It must come last, since light drawn
        // after it would keep hard ends.
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = SKShader.CreateLinearGradient(new SKPoint(0, -210), new SKPoint(0, 210), [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.35f, 0.9f, 1], SKShaderTileMode.Clamp);
        sketch.Skia.DrawRect(-halfWidth, -210, halfWidth * 2, 420, fade);
    });

    // Exactly one cell long and the same all along, so that it can be stretched.
    private static Picture Band(SKColor color, float halfWidth, float length) => Sketch.Draw(halfWidth, length / 2, sketch =>
    {
        using var paint = new SKPaint();
        // The gradient runs across the band only, so each row of pixels is like the next.
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(-halfWidth, 0), new SKPoint(halfWidth, 0), [color.WithAlpha(0), color, SKColors.White, color, color.WithAlpha(0)], [0, 0.25f, 0.5f, 0.75f, 1], SKShaderTileMode.Clamp);
        sketch.Skia.DrawRect(-halfWidth, -length / 2, halfWidth * 2, length, paint);
    });
}
