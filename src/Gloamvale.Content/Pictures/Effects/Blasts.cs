/*
 * Makes the sprites for smoke, hits and explosions. All maps an effect name to a method, and
 * nothing is drawn until that method is called; each call makes a new AnimatedSprite with one
 * clip. The methods place pictures from Motes on the clip, each with a start, an end and, where
 * Add is used, a function from t to a Moment. In those functions t is the share of the picture's
 * own time, not of the clip's.
 */
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>Smoke, hits and explosions.</summary>
internal static class Blasts
{
    /// <summary>
    /// Keys are not clip names: the four smokes all hold a clip called "smoke", and both hits hold
    /// one called "hit".
    /// </summary>
    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new()
    {
        ["smoke"] = () => Smoke("#F2EEF8"),
        ["smoke_sleep"] = () => Smoke("#B79CF0"),
        ["smoke_mold"] = () => Smoke("#A9CF62"),
        ["smoke_rust"] = () => Smoke("#E8935A"),
        ["hit_magic"] = HitMagic,
        ["hit_portion"] = HitPotion,
        ["explosion"] = Explosion,
        ["destruct"] = Countdown,
        ["remover"] = Remover,
    };

    private static AnimatedSprite Smoke(string color)
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("smoke", 36);
        var puff = Motes.Puff(color);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 7 + i % 3 * 6;
            // Scale starts near 0.48, peaks at about t = 0.32 and reaches zero at about 0.77; the
            // Min holds it there, since the sine would turn negative beyond. Opacity drops below 1
            // only after t = 2/3. The latest end is 26 + 9 = 35, inside the clip's 36.
            clip.Add(puff, i % 3 * 2, 26 + i % 4 * 3, t => new Moment(sin * far * (0.4f + t), -4 + cos * far * 0.6f * (0.4f + t) + 10 * t) { Scale = MathF.Sin(MathF.Min(1, t * 1.1f + 0.15f) * MathF.PI) * 1.05f, Rotation = i * 40 + t * 30, Opacity = 3 - 3 * t });
        }
        return sprite;
    }

    private static AnimatedSprite HitMagic()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("hit", 28);
        clip.Wave(Motes.Glow(new SKColor(0xC9, 0xA4, 0xFF, 0xE0), 60), 0, 14, 0.4f, 1.3f);
        clip.Wave(Motes.Ring(new SKColor(0xB0, 0x8C, 0xFF), 50), 2, 24, 0.2f, 1.35f);
        clip.Burst(Motes.Spark(new SKColor(0xFF, 0xE7, 0x8A), 16), 8, 0, 26, 26);
        return sprite;
    }

    private static AnimatedSprite HitPotion()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("hit", 34);
        clip.Wave(Motes.Glow(new SKColor(0xFF, 0x9A, 0xC4, 0xC0), 54), 0, 12, 0.4f, 1.2f);
        clip.Burst(Motes.Shard("#D8F4FA", 0.09f), 7, 0, 26, 22, fall: 22);
        clip.Burst(Motes.Bubble("#F0609A", 0.07f), 9, 1, 32, 19, fall: 26, turn: 0.5f);
        return sprite;
    }

    private static AnimatedSprite Explosion()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("explosion", 44);
        clip.Wave(Motes.Glow(new SKColor(0xFF, 0xF2, 0xB0, 0xFF), 70), 0, 10, 0.5f, 1.6f);
        Picture[] fire = [Motes.Puff("#FF7A35", 0.26f), Motes.Puff("#FFC04A", 0.24f), Motes.Puff("#FFE98F", 0.2f)];
        var soot = Motes.Puff("#6B5F80", 0.24f);
        for (var i = 0; i < 12; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, scatter the puffs around the middle
            // without lining up neighbours.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 6 + i % 4 * 5;
            clip.Add(soot, 10 + i % 3 * 2, 38 + i % 3 * 3, t => new Moment(sin * far * (1 + t * 0.6f), cos * far * 0.8f + 12 * t) { Scale = 1 - t * 0.5f, Opacity = 2.2f - 2.2f * t, Rotation = i * 50 }, order: 0);
            // i % 3 picks both colour and start, so orange comes first and the palest last. Scale
            // peaks at 1.4 at t = 1/3 and does not fall below 0.5. The soot uses the same
            // directions but starts at 10 to 14 and lasts until 38 to 44, so it is still there
            // when the fire ends at 20 to 26.
            clip.Add(fire[i % 3], i % 3, 20 + i % 4 * 2, t => new Moment(sin * far * (0.3f + t), cos * far * 0.8f * (0.3f + t)) { Scale = 0.5f + 0.9f * MathF.Sin(MathF.Min(1, 0.2f + t * 0.9f) * MathF.PI), Rotation = i * 40, Opacity = 3.4f - 3.2f * t }, order: 1);
        }
        clip.Burst(Motes.Rock("#57486E"), 8, 2, 34, 30, fall: 20);
        return sprite;
    }

    // A fuse that burns down over the head of whoever carries it.
    private static AnimatedSprite Countdown()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("destruct", 48);
        clip.Pop(Motes.Skull("#FFF1DC"), 0, 44, 0, 26, 1.1f);
        for (var i = 0; i < 3; i++)
        {
            // The rings run 0 to 20, 12 to 32 and 24 to 44, so each starts before the last has
            // gone, and the third ends together with the skull.
            clip.Wave(Motes.Ring(new SKColor(0xFF, 0x5A, 0x4A), 46), i * 12, i * 12 + 20, 0.3f, 1.3f);
        }

        clip.Rise(Motes.Spark(new SKColor(0xFF, 0xA0, 0x3E), 14), 8, 0, 24, 3);
        return sprite;
    }

    private static AnimatedSprite Remover()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("remover", 34);
        for (var i = 0; i < 3; i++)
        {
            // The rings shrink from 1.5 to 0.1 and do not fade out. The first closes at 20, and
            // the sparks below start at 16, so they seem to come out of it.
            clip.Add(Motes.Ring(new SKColor(0xE0, 0x70, 0xFF), 50), i * 4, i * 4 + 20, t => new Moment(0, 0) { Scale = 1.5f - 1.4f * t, Opacity = MathF.Min(1, 4 * t) });
        }

        clip.Burst(Motes.Spark(new SKColor(0xF0, 0xA8, 0xFF), 15), 9, 16, 33, 24);
        return sprite;
    }
}
