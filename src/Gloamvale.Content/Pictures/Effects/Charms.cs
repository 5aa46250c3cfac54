/*
 * Makes the sprites for states and spells such as healing, sleep and poison. All maps a name to a
 * method that builds a new AnimatedSprite with one clip on each call. The methods take pictures
 * from Motes, or draw them here as Seal and Heart do, and place them with functions of t, the
 * share of each picture's own time. Many of these rely on the same pattern: Min stops a movement
 * part of the way through, and the rest of the time is spent holding and fading.
 */
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>What blessings and curses look like when they take hold.</summary>
internal static class Charms
{
    private static readonly SKColor Green = new(0x6C, 0xE6, 0x9A);
    private static readonly SKColor Gold = new(0xFF, 0xD7, 0x5E);
    private static readonly SKColor Red = new(0xFF, 0x6A, 0x5C);
    private static readonly SKColor Blue = new(0x6A, 0xB4, 0xFF);
    private static readonly SKColor Violet = new(0xA8, 0x7C, 0xF0);
    private static readonly SKColor Dark = new(0x54, 0x3C, 0x8C);

    /// <summary>
    /// Each key is also the name of the one clip in its sprite, so the two have to be changed
    /// together.
    /// </summary>
    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new()
    {
        ["heal"] = Heal,
        ["curse"] = Curse,
        ["blindness"] = Blindness,
        ["rise"] = () => Arrows(Red, true),
        ["lower"] = () => Arrows(Blue, false),
        ["updown"] = Adversity,
        ["confusion"] = Confusion,
        ["seal"] = Seal,
        ["sleep"] = Sleep,
        ["invincible"] = Invincible,
        ["capture"] = Capture,
        ["poison"] = Poison,
    };

    private static AnimatedSprite Heal()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("heal", 62);
        clip.Add(Motes.Glow(Green.WithAlpha(150), 66), 0, 60, t => new Moment(0, 0) { Opacity = MathF.Sin(t * MathF.PI), Scale = 0.9f + 0.2f * t }, order: -2);
        for (var i = 0; i < 2; i++)
        {
            // The second ring starts 14 later and ends at 50. Each climbs from -13 to 29 and
            // narrows to 0.65; opacity passes 1 at t = 1/3 and falls below it again after 2/3.
            clip.Add(Motes.Ring(Green, 48, 0.4f), i * 14, i * 14 + 36, t => new Moment(0, -13 + 42 * t) { Scale = 1 - 0.35f * t, Opacity = 3 * MathF.Min(t, 1 - t) }, order: -1);
        }

        clip.Rise(Motes.Plus(Green, 14), 8, 2, 30, 4);
        clip.Rise(Motes.Spark(new SKColor(0xE8, 0xFF, 0xC8), 12), 8, 4, 30, 4, width: 21);
        return sprite;
    }

    private static AnimatedSprite Curse()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("curse", 70);
        clip.Add(Motes.Glow(Dark.WithAlpha(210), 72), 0, 68, t => new Moment(0, 0) { Opacity = MathF.Sin(t * MathF.PI) * 1.3f }, order: -2);
        clip.Orbit(Motes.Puff("#6A4A9E", 0.12f), 6, 0, 60, 24, 9, -4, 1.4f);
        // The skull sinks from 34 to 8 and stops there at t = 0.625, because of the Min, but goes
        // on growing from 0.7 to 1.4. Its opacity reaches 1 at t = 1/6 and drops below it after
        // 2/3.
        clip.Add(Motes.Skull("#E9D8FF"), 12, 68, t => new Moment(0, 34 - 26 * MathF.Min(1, t * 1.6f)) { Scale = 0.7f + 0.7f * t, Opacity = MathF.Min(6 * t, 3 - 3 * t) }, order: 2);
        return sprite;
    }

    private static AnimatedSprite Blindness()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("blindness", 44);
        var cloud = Motes.Puff("#3B3358", 0.17f);
        for (var i = 0; i < 7; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            // Clouds come in turn from the right and the left, 34 away, and have closed in at
            // about t = 0.45. They start one after another but all end at 40, so the darkness
            // lifts at once.
            clip.Add(cloud, i, 40, t => new Moment(side * 34 * (1 - MathF.Min(1, t * 2.2f)) + (i - 3) * 6, 12 + i % 3 * 5) { Scale = 0.9f, Opacity = MathF.Min(5 * t, 4 - 4 * t), Rotation = i * 50 });
        }
        return sprite;
    }

    private static AnimatedSprite Arrows(SKColor color, bool isUp)
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip(isUp ? "rise" : "lower", 44);
        clip.Add(Motes.Glow(color.WithAlpha(120), 60), 0, 42, t => new Moment(0, 0) { Opacity = MathF.Sin(t * MathF.PI) }, order: -2);
        AddArrows(clip, Motes.Arrow(color, isUp), isUp, [-17, 0, 17]);
        return sprite;
    }

    private static AnimatedSprite Adversity()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("updown", 44);
        // Each call counts its places from 0, so the red and the blue arrow start together.
        AddArrows(clip, Motes.Arrow(Red, true), true, [-14]);
        AddArrows(clip, Motes.Arrow(Blue, false), false, [14]);
        return sprite;
    }

    private static void AddArrows(AnimatedClip clip, Picture arrow, bool isUp, float[] places)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var x = places[i];
            for (var wave = 0; wave < 2; wave++)
            {
                // Places follow each other by 4 and the second wave by 14. With three places the
                // last arrow starts at 22 and ends at 42, inside the clip's 44; a fourth place
                // would run to 46.
                var start = i * 4 + wave * 14;
                // Up and down use the same stretch, -14 to 26, in opposite directions. The added
                // 0.05 gives an opacity of 0.2 at the very start instead of nothing.
                clip.Add(arrow, start, start + 20, t => new Moment(x, (isUp ? -14 + 40 * t : 26 - 40 * t)) { Opacity = 4 * MathF.Min(t + 0.05f, 1 - t), Scale = 0.9f });
            }
        }
    }

    private static AnimatedSprite Confusion()
    {
        var sprite = new AnimatedSprite();
        sprite.Clip("confusion", 56).Orbit(Motes.Spark(Gold, 22), 4, 0, 54, 20, 7, 26, 2);
        return sprite;
    }

    private static AnimatedSprite Seal()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("seal", 48);
        var sign = Sketch.Draw(62, 62, sketch =>
        {
            sketch.Draw(Motes.Ring(Violet, 50), 0, 0);
            using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 7, Color = Violet };
            // Each arm ends 34 times the root of 2, about 48, from the middle, just short of the
            // 50 given to the ring.
            sketch.Skia.DrawLine(-34, -34, 34, 34, line);
            sketch.Skia.DrawLine(-34, 34, 34, -34, line);
        });
        // Lands like a stamp: in the first third the scale falls from 2.4 to 1 and the turn from
        // 90 to 0, then both hold. Squaring slows the shrinking towards the end. Opacity drops
        // below 1 only after t = 0.75.
        clip.Add(sign, 0, 46, t => new Moment(0, 4) { Scale = 1 + 1.4f * MathF.Pow(1 - MathF.Min(1, t * 3), 2), Rotation = 90 * (1 - MathF.Min(1, t * 3)), Opacity = MathF.Min(6 * t, 4 - 4 * t) });
        return sprite;
    }

    private static AnimatedSprite Sleep()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("sleep", 58);
        clip.Rise(Motes.Bubble("#B4A2F4", 0.06f), 8, 0, 30, 3);
        for (var i = 0; i < 3; i++)
        {
            var size = 0.7f + i * 0.25f;
            // Three letters start 9 apart with sizes 0.7, 0.95 and 1.2, and the last ends at 54 of
            // 58. Over its time each sways 7 radians, a little more than one full swing, while it
            // drifts to the right and up from 14 to 40.
            clip.Add(Motes.LetterZ(new SKColor(0xD8, 0xCC, 0xFF), 12), i * 9, i * 9 + 36, t => new Moment(4 + 18 * t + 4 * MathF.Sin(t * 7), 14 + 26 * t) { Scale = size, Rotation = -12, Opacity = MathF.Min(5 * t, 3 - 3 * t) }, order: 1);
        }
        return sprite;
    }

    private static AnimatedSprite Invincible()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("invincible", 56);
        clip.Add(Motes.Glow(Gold.WithAlpha(170), 74), 0, 54, t => new Moment(0, 2) { Opacity = MathF.Sin(t * MathF.PI) }, order: -2);
        for (var i = 0; i < 3; i++)
        {
            // Rings start 10 apart and last 26, so the next one is already growing before the last
            // has gone.
            clip.Wave(Motes.Ring(Gold, 56), i * 10, i * 10 + 26, 0.3f, 1.1f, 2);
        }

        clip.Rise(Motes.Spark(Gold, 17), 10, 0, 28, 3);
        return sprite;
    }

    private static AnimatedSprite Capture()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("capture", 70);
        var heart = Heart(new SKColor(0xFF, 0x6E, 0x9C));
        // The heart is up at t = 0.5 and has grown to 1.5 at about 0.42; after that only the small
        // sine of 0.1 goes on, as a beat of about three and a half swings over the whole time. The
        // same picture serves again below for the small hearts.
        clip.Add(heart, 0, 66, t => new Moment(0, 14 + 18 * MathF.Min(1, t * 2)) { Scale = 0.4f + 1.1f * MathF.Min(1, t * 2.4f) + 0.1f * MathF.Sin(t * 22), Opacity = 5 - 5 * t }, order: 1);
        clip.Rise(heart, 7, 14, 34, 4, size: 0.4f);
        clip.Rise(Motes.Spark(new SKColor(0xFF, 0xC6, 0xDA), 13), 7, 10, 34, 4, width: 22);
        return sprite;
    }

    private static AnimatedSprite Poison()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("poison", 52);
        clip.Rise(Motes.Bubble("#8ED24A", 0.085f), 9, 0, 26, 3, width: 14);
        clip.Rise(Motes.Bubble("#A85AC8", 0.06f), 8, 2, 26, 3, width: 19);
        return sprite;
    }

    public static Picture Heart(SKColor color)
    {
        var corners = new SKPoint[40];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners.Length);
            // The well-known heart curve, made 1.5 times as large, with y turned round because it
            // counts downwards here. Corner 0 is the notch at (0, -7.5) and corner 20 the tip at
            // (0, 25.5). The 40s must equal the length of the array, or x and y no longer run in
            // step.
            corners[i] = new SKPoint(sin * sin * sin * 24, -(13 * cos - 5 * MathF.Cos(2 * i * MathF.Tau / 40) - 2 * MathF.Cos(3 * i * MathF.Tau / 40) - MathF.Cos(4 * i * MathF.Tau / 40)) * 1.5f);
        }
        return Motes.Sign(color, corners);
    }
}
