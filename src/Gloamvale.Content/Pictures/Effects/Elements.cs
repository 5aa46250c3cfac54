/*
 * Builds the animated sprites for fire, ice, lightning, gravity and starry magic. Each factory
 * makes a sprite, opens clips of a fixed number of frames and adds pictures from Motes, each with
 * a first and last frame and a function that turns progress t, from 0 to 1 over that span, into a
 * Moment. The table is merged into the one in Effects, which fetches Breath by itself because it
 * has an asset path of its own. Fire and Breath share the flame pictures made by Tongues.
 */
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>Fire, ice, lightning and the pull of the dark.</summary>
internal static class Elements
{
    /// <summary>
    /// The order is rim, middle, heart, as Motes.Flame takes them; Fire also uses the middle one as
    /// the colour of its light.
    /// </summary>
    private static readonly string[] Ember = ["#F2562E", "#FFA33A", "#FFF0A0"];
    private static readonly string[] Azure = ["#4A5CF0", "#6FB8FF", "#E8FBFF"];

    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new()
    {
        ["fire"] = () => Fire(Ember, 1),
        ["fire2"] = () => Fire(Azure, 1.35f),
        ["ice"] = Ice,
        ["iceball"] = Iceball,
        ["lightning"] = () => Lightning(new SKColor(0xFF, 0xE0, 0x5A)),
        ["lightning2"] = () => Lightning(new SKColor(0xC0, 0x7C, 0xFF)),
        ["gravityball"] = GravityBall,
        ["shootingmagic"] = Star,
    };

    /// <summary>One flame of a dragon's breath; it burns until it is taken away.</summary>
    public static AnimatedSprite Breath()
    {
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        // Six pictures of four frames each fill the 24 frames exactly; a change to one of these
        // numbers needs a change to the others.
        sprite.Clip("burn", 24).Flip(Tongues(Ember, 0.52f), 4, _ => new Moment(0, -8));
        return sprite;
    }

    /// <summary>
    /// Six steps of one full wave, so that the last picture leads back into the first. Height
    /// follows the sine and lean the cosine: picture 0 has plain height and leans by 0.07, picture
    /// 1 is about 7 percent taller and leans by 0.035, picture 3 leans by -0.07.
    /// </summary>
    private static Picture[] Tongues(string[] colors, float height) =>
        [.. Enumerable.Range(0, 6).Select(i => Motes.Flame(colors[0], colors[1], colors[2], height * (1 + 0.08f * MathF.Sin(i * MathF.Tau / 6)), 0.07f * MathF.Cos(i * MathF.Tau / 6)))];

    private static AnimatedSprite Fire(string[] colors, float size)
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("fire", 44);
        var tongues = Tongues(colors, 0.5f);
        SKColor.TryParse(colors[1], out var light);
        clip.Add(Motes.Glow(light.WithAlpha(190), 66), 0, 42, t => new Moment(0, 0) { Scale = size, Opacity = MathF.Sin(t * MathF.PI) * 1.3f }, order: -1);
        // Each entry holds x, y, first frame and scale. A flame lasts nine pictures of four
        // frames, so the three end at frames 36, 38 and 40, within the 44 of the clip.
        foreach (var (x, y, start, scale) in (ReadOnlySpan<(float, float, int, float)>)[(-12, -6, 0, 0.8f), (12, -7, 2, 0.85f), (0, -10, 4, 1.25f)])
        {
            for (var i = 0; i < 9; i++)
            {
                // The nine pieces share one curve, since (i + t) / 9 runs on from piece to piece.
                // The sine starts at 0.18 of its half wave, so a flame appears at about 0.54 of
                // its size, is full near the middle and shrinks to nothing. The function reads the
                // loop's own i, which changes with the next pass, so the curve depends on its
                // being evaluated before then.
                clip.Add(tongues[(i + start) % 6], start + i * 4, start + i * 4 + 4, t => new Moment(x * size, y) { Scale = scale * size * MathF.Sin(MathF.PI * MathF.Min(1, 0.18f + (i + t) / 9 * 0.82f)) });
            }
        }

        clip.Rise(Motes.Spark(light, 10), 6, 4, 22, 3, height: 44);

        // In flight the flames trail behind a ball; it points to the south until it is turned.
        var ball = sprite.Clip("fireball", 24);
        ball.Add(Motes.Glow(light.WithAlpha(200), 44), 0, 24, _ => new Moment(0, 0), order: -1);
        for (var i = 0; i < 6; i++)
        {
            ball.Add(tongues[i], i * 4, i * 4 + 4, _ => new Moment(0, -6) { Scale = 0.85f * size });
        }

        return sprite;
    }

    private static AnimatedSprite Ice()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("ice", 52);
        clip.Add(Motes.Glow(new SKColor(0xA8, 0xE8, 0xFF, 0xC0), 66), 0, 46, t => new Moment(0, 4) { Opacity = MathF.Sin(t * MathF.PI) * 1.2f }, order: -1);
        // Each entry holds x, height, lean in degrees and first frame; the tallest shard comes
        // first.
        foreach (var (x, height, lean, start) in (ReadOnlySpan<(float, float, float, int)>)[(-15, 0.22f, 20, 2), (15, 0.24f, -18, 4), (-6, 0.34f, 7, 0), (8, 0.3f, -7, 6)])
        {
            var shard = Motes.Shard("#8FDFFF", height, 0.085f);
            // The shard is lifted while it stretches, so that it seems to grow out of the ground.
            // With height 0.34 it climbs from -12 to about -0.4 in the first fifth of its span.
            // Opacity stays at 1 or more until t is 7/8, which leaves the fade to the last eighth.
            clip.Add(shard, start, 36, t => new Moment(x, -12 + height * 34 * MathF.Min(1, t * 5)) { ScaleX = 1, ScaleY = MathF.Min(1, 0.2f + t * 5), Rotation = lean, Opacity = 8 - 8 * t });
        }
        clip.Burst(Motes.Shard("#C8F2FF", 0.07f, 0.03f), 10, 32, 51, 25, fall: 14);
        return sprite;
    }

    private static AnimatedSprite Iceball()
    {
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        var clip = sprite.Clip("iceball", 30);
        clip.Add(Motes.Glow(new SKColor(0x9C, 0xE4, 0xFF, 0xC8), 46), 0, 30, _ => new Moment(0, 0));
        // Three shards 60 degrees apart make six arms. Half a turn brings the arms back to the
        // same directions, so the clip can run round.
        foreach (var turn in (ReadOnlySpan<float>)[0, 60, 120])
        {
            clip.Add(Motes.Shard("#A4E8FF", 0.17f, 0.06f), 0, 30, t => new Moment(0, 0) { Rotation = turn + t * 180 });
        }

        return sprite;
    }

    private static AnimatedSprite Lightning(SKColor color)
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("lightning", 34);
        // A new bolt strikes every four frames, with seeds 3 to 7 for differing shapes and x going
        // between -2 and 2. The last one stays for eight frames, 16 to 24, and alone fades out.
        for (var i = 0; i < 5; i++)
        {
            var start = i * 4;
            clip.Add(Motes.Bolt(color, i + 3, 330), start, start + (i == 4 ? 8 : 4), t => new Moment(i % 2 * 4 - 2, -10) { Opacity = i == 4 ? 1 - t : 1 });
        }
        // The sine of t * 40 makes a bit more than six waves, which reads as a flicker between
        // scales 0.55 and 1.05.
        clip.Add(Motes.Glow(color.WithAlpha(220), 78), 0, 28, t => new Moment(0, -8) { Scale = 0.8f + 0.25f * MathF.Sin(t * 40), Opacity = 2 - 2 * t }, order: -1);
        clip.Burst(Motes.Spark(color, 15), 9, 4, 32, 27, fall: 8);
        return sprite;
    }

    private static AnimatedSprite GravityBall()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("gravity", 78);
        // Rings start nine frames apart and shrink from 1.7 to 0.2 of their size, which gives the
        // pull inwards. The last runs from frame 36 to 56.
        for (var i = 0; i < 5; i++)
        {
            clip.Add(Motes.Ring(new SKColor(0x9A, 0x5C, 0xE8), 56), i * 9, i * 9 + 20, t => new Moment(0, 2) { Scale = 1.7f - 1.5f * t, Opacity = 3 * t, Rotation = t * 90 });
        }

        var core = Motes.Bubble("#3A1F66", 0.3f);
        clip.Add(Motes.Glow(new SKColor(0xB0, 0x60, 0xFF, 0xE0), 80), 0, 74, t => new Moment(0, 2) { Scale = Core(t) * 1.25f, Opacity = 4 - 4 * t }, order: 1);
        clip.Add(core, 0, 74, t => new Moment(0, 2) { Scale = Core(t), Opacity = 5 - 5 * t }, order: 2);
        clip.Orbit(Motes.Spark(new SKColor(0xE0, 0xB4, 0xFF), 14), 6, 4, 52, 25, 12, 2, 3);
        clip.Burst(Motes.Spark(new SKColor(0xE0, 0xB4, 0xFF), 18), 12, 50, 77, 38);
        return sprite;

        // Glow and core both take their size from here and so stay in step. It grows from 0.2 to
        // about 1.03, jumps to 1.5 at t = 0.64, near frame 47, and then collapses to 0.06, just
        // before the sparks burst out at frame 50. The lower bound keeps the size above zero.
        static float Core(float t) => t < 0.64f ? 0.2f + t * 1.3f : MathF.Max(0.05f, 1.5f - (t - 0.64f) * 4);
    }

    private static AnimatedSprite Star()
    {
        var sprite = new AnimatedSprite { PlaysAtOnce = true };
        var star = Motes.Spark(new SKColor(0xFF, 0xE2, 0x6A), 30);
        // A star with four points looks the same after a quarter turn, and the pulse makes two
        // whole waves, so the end of the clip meets its start.
        sprite.Clip("kirakira_1", 40).Add(star, 0, 40, t => new Moment(0, 0) { Rotation = -t * 90, Scale = 1 + 0.15f * MathF.Sin(t * MathF.Tau * 2) });
        sprite.Clip("kirakira_2", 32).Add(Motes.Spark(new SKColor(0xC4, 0xE8, 0xFF), 17), 0, 32, t => new Moment(0, 0) { Rotation = t * 120, Scale = 1 - 0.8f * t, Opacity = 2 - 2 * t });
        return sprite;
    }
}
