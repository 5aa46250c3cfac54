/*
 * Makes the sprites for hits, defeats and new levels. All maps a name to a method that builds a
 * new AnimatedSprite with one clip on each call. The three blows share Spark and differ only in
 * colour and size. Shapes come from Motes or are drawn here: Points gives the corners for Star and
 * Twinkle, and Beam paints the light of LevelUp.
 */
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Signs;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>What every fight is made of: the spark of a hit, the end of a monster, a new level.</summary>
internal static class Blows
{
    private static readonly SKColor Gold = new(0xFF, 0xC8, 0x3C);
    private static readonly SKColor Red = new(0xFF, 0x48, 0x40);

    /// <summary>
    /// The three blows all hold a clip called "blow", so their keys do not name the clip.
    /// </summary>
    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new()
    {
        ["blow"] = () => Spark(Gold, 1),
        ["blow_critical"] = () => Spark(new SKColor(0xFF, 0x96, 0x28), 1.6f),
        ["blow_taken"] = () => Spark(Red, 1),
        ["defeat"] = Defeat,
        ["levelup"] = LevelUp,
    };

    // The star is there in full from the first frame, which is the frame of the hit.
    private static AnimatedSprite Spark(SKColor color, float size)
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("blow", 22);
        clip.Wave(Motes.Ring(color, 44 * size, width: 4), 0, 14, 0.5f, 1.5f);
        // The cube keeps the star large for long and then drops it: the scale is still 0.99 at t =
        // 0.5 but 0.2 at the end.
        clip.Add(Star(color, 38 * size), 0, 11, t => new Moment(0, 0) { Scale = 1.1f - 0.9f * t * t * t, Rotation = 12 + t * 20 }, order: 1);
        var streak = Motes.Sign(color, [new(0, -20), new(5, -8), new(0, 20), new(-5, -8)]);
        for (var i = 0; i < 7; i++)
        {
            // Seven directions about 51 degrees apart, starting at 20 so that none points straight
            // up. The same angle, in degrees, turns the streak, so it lies along its own path.
            var angle = 20 + i * 360f / 7;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            var far = (16 + i % 3 * 5) * size;
            clip.Add(streak, 1, 15 + i % 3 * 3, t =>
            {
                // Fast at first, then slowing: half way through its time a streak has covered
                // three quarters of far. With far at 16 that is 10 + 12 = 22. Size widens the
                // spread, not the streak itself.
                var way = 10 + far * (1 - (1 - t) * (1 - t));
                return new Moment(-sin * way, cos * way) { Rotation = angle, Scale = 1 - 0.8f * t };
            });
        }

        return sprite;
    }

    private static AnimatedSprite Defeat()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("defeat", 40);
        clip.Wave(Motes.Ring(new SKColor(0xD8, 0xC8, 0xFF), 60, 0.45f), 0, 22, 0.4f, 1.7f, FigureSheet.Feet);
        clip.Burst(Motes.Puff("#B9A8DC", 0.19f), 7, 0, 34, 24, fall: -6, turn: 0.5f);
        clip.Burst(Motes.Puff("#F6F0FF", 0.17f), 6, 0, 28, 14, fall: -8);
        // The white flash is gone after 6 of the 40 frames, while the puffs and twinkles go on to
        // between 28 and 38. The puffs have a negative fall and so drift the opposite way to the
        // twinkles.
        clip.Add(Star(SKColors.White, 62), 0, 6, t => new Moment(0, 0) { Scale = 1.1f - 0.6f * t }, order: 1);
        clip.Burst(Twinkle(Gold, 13), 6, 0, 38, 36, fall: 16, turn: 0.3f);
        return sprite;
    }

    private static AnimatedSprite LevelUp()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("levelup", 86);
        // The beam's picture has its foot at the origin, so stretching ScaleY makes it shoot up
        // from the feet. It has full width at about t = 0.12 and full height at 0.16; opacity
        // drops below 1 after 0.6.
        clip.Add(Beam(), 0, 60, t => new Moment(0, FigureSheet.Feet) { ScaleX = MathF.Min(1, 0.3f + t * 6), ScaleY = MathF.Min(1, 0.2f + t * 5), Opacity = 2.5f * (1 - t) });
        foreach (var start in (ReadOnlySpan<int>)[0, 26])
        {
            clip.Wave(Motes.Ring(Gold, 62, 0.4f), start, start + 28, 0.5f, 1.9f, FigureSheet.Feet);
        }

        clip.Rise(Motes.Spark(new SKColor(0xFF, 0xE7, 0x8A), 17), 12, 2, 30, 4, width: 23, height: 56);
        SKColor[] confetti = [Gold, new(0x7A, 0xE0, 0xFF), new(0xFF, 0x8A, 0xB4)];
        for (var i = 0; i < confetti.Length; i++)
        {
            // Each colour gets another turn, so that the three do not fly along the same lines.
            clip.Burst(Twinkle(confetti[i], 12), 4, 2 + i * 2, 48 + i * 4, 56, fall: 10, turn: i / 3f);
        }

        var words = Sketch.Draw(140, 40, sketch => Lettering.Write(sketch, "LEVEL UP!", 31, new SKColor(0xFF, 0xF0, 0x7A), new SKColor(0xFF, 0x9A, 0x2E)));
        // The words stay until 86, the end of the clip, after the beam and confetti have gone.
        clip.Pop(words, 4, 86, 0, 56, rise: 6);
        return sprite;
    }

    /// <summary>A jagged flash with a white heart.</summary>
    private static Picture Star(SKColor color, float radius) => Sketch.Draw(radius + 6, radius + 6, sketch =>
    {
        // Both stars have seven points and start at the top, so the white one sits squarely inside
        // the coloured one.
        sketch.Outlined(Points(radius, 0.42f, 7), color);
        sketch.Shape(Points(radius * 0.62f, 0.45f, 7), SKColors.White);
    });

    private static Picture Twinkle(SKColor color, float radius) => Motes.Sign(color, Points(radius, 0.5f, 5));

    /// <summary>
    /// Corners go round in half steps, in turn at full radius and at radius times waist. Five
    /// points make ten corners 36 degrees apart; with radius 12 and waist 0.5 they lie at 12 and 6.
    /// The minus before cos puts the first one at the top, as y counts downwards here.
    /// </summary>
    private static SKPoint[] Points(float radius, float waist, int count) => [.. Enumerable.Range(0, count * 2).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / count);
        var reach = radius * (i % 2 == 0 ? 1 : waist);
        return new SKPoint(sin * reach, -cos * reach);
    })];

    /// <summary>A column of light that stands on the origin, thin in the middle so that the hero shows through.</summary>
    private static Picture Beam() => Sketch.Draw(64, 260, sketch =>
    {
        var light = new SKColor(0xFF, 0xE4, 0x8A);
        using var paint = new SKPaint { IsAntialias = true };
        // DstIn keeps the colours of the first gradient and multiplies them by the alpha of the
        // second, so the order of the two matters. At the edge, half way up at y = -125, alpha is
        // 220 / 2 = 110; below the origin Clamp keeps it full.
        paint.Shader = SKShader.CreateCompose(
            SKShader.CreateLinearGradient(new SKPoint(-60, 0), new SKPoint(60, 0), [light.WithAlpha(220), light.WithAlpha(60), light.WithAlpha(60), light.WithAlpha(220)], [0, 0.3f, 0.7f, 1], SKShaderTileMode.Clamp),
            SKShader.CreateLinearGradient(new SKPoint(0, -250), default, [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp),
            SKBlendMode.DstIn);
        sketch.Skia.DrawRoundRect(new SKRect(-60, -260, 60, 24), 60, 24, paint);
    });
}
