/*
 * Builds the sprites of slashes made of light. Hard and Wide take a colour pair and let ForEachWay
 * open eight clips, one for each facing, and call them back with the clip, the direction as x and
 * y, and the turn for the crescent. Claws has no directions and makes a single clip. Crescents and
 * sparks come from Motes and are drawn once, then shared by all clips of a sprite. Effects merges
 * the table with those of the other effects.
 */
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Effects;

/// <summary>Blades of light. Those with directions stand on the attacker and strike the cells in front.</summary>
internal static class Slashes
{
    /// <summary>
    /// The table below picks colours by position, so a new pair belongs at the end.
    /// </summary>
    private static readonly (SKColor Rim, SKColor Heart)[] Colors =
    [
        (new(0x7C, 0xD6, 0xFF), SKColors.White), (new(0xFF, 0x7A, 0x3C), new(0xFF, 0xF0, 0xA8)),
        (new(0xB0, 0x78, 0xFF), new(0xF4, 0xE4, 0xFF)), (new(0xFF, 0xC8, 0x3C), SKColors.White),
    ];

    public static readonly Dictionary<string, Func<AnimatedSprite>> All = new()
    {
        ["hardslash"] = () => Hard(Colors[0]),
        ["hardslash2"] = () => Hard(Colors[1]),
        ["hardslash3"] = () => Hard(Colors[2]),
        ["hardslash4"] = () => Hard(Colors[3]),
        ["wideslash"] = () => Wide(Colors[0]),
        ["wideslash2"] = () => Wide(Colors[1]),
        ["wideslash3"] = () => Wide(Colors[2]),
        ["maouslash"] = Claws,
    };

    // A crescent that flies on through the next cells.
    private static AnimatedSprite Hard((SKColor Rim, SKColor Heart) colors)
    {
        var sprite = new AnimatedSprite();
        var moon = Motes.Crescent(colors.Rim, colors.Heart, 62, 0.36f);
        var spark = Motes.Spark(colors.Rim, 15);
        ForEachWay(sprite, 30, (clip, x, y, turn) =>
        {
            // The ghosts are added from the last to the first, so that the bright leader, ghost 0,
            // comes after its faint followers. They start at frames 9, 6 and 3 but all end at 26,
            // which lets the trail catch up with the leader.
            for (var ghost = 2; ghost >= 0; ghost--)
            {
                var start = 3 + ghost * 3;
                clip.Add(moon, start, 26, t => new Moment(x * (14 + 92 * t), y * (14 + 92 * t)) { Rotation = turn, Scale = 0.7f + 0.5f * t, Opacity = (ghost == 0 ? 3 : 1.1f) * (1 - t) });
            }
            for (var i = 0; i < 6; i++)
            {
                // Sparks lie ever further along the way, 24 to 99 from the attacker. The pair (y,
                // -x) is at right angles to the way, and i % 3 - 1 gives the lanes -1, 0 and 1,
                // which drift apart as t grows.
                clip.Add(spark, 6 + i * 2, 18 + i * 2, t => new Moment(x * (24 + i * 15) + y * (i % 3 - 1) * 14 * (0.5f + t), y * (24 + i * 15) - x * (i % 3 - 1) * 14 * (0.5f + t)) { Scale = 1 - 0.6f * t, Rotation = t * 90, Opacity = 2 - 2 * t });
            }
        });
        return sprite;
    }

    // The three cells in front are reached one after the other, anticlockwise one first.
    private static AnimatedSprite Wide((SKColor Rim, SKColor Heart) colors)
    {
        var sprite = new AnimatedSprite();
        var moon = Motes.Crescent(colors.Rim, colors.Heart, 66, 0.42f);
        var spark = Motes.Spark(colors.Rim, 18);
        ForEachWay(sprite, 32, (clip, x, y, turn) =>
        {
            for (var ghost = 3; ghost >= 0; ghost--)
            {
                var start = 4 + ghost * 2;
                clip.Add(moon, start, start + 18, t =>
                {
                    // The sweep goes from 58 to -58 degrees and is done at t = 2/3; the crescent
                    // then rests while it fades.
                    var sweep = 58 - 116 * MathF.Min(1, t * 1.5f);
                    // The turn was made by taking away 180, so adding it again gives the angle of
                    // the facing.
                    var (sin, cos) = MathF.SinCos((turn + 180 + sweep) * MathF.PI / 180);
                    return new Moment(cos * 22, sin * 22) { Rotation = turn + sweep, Scale = 1.15f, Opacity = (ghost == 0 ? 3 : 0.9f) * (1 - t) };
                });
            }
            // Each entry holds the first frame and the angle from the facing. Angles grow
            // anticlockwise, so 50 is lit first and -50 last.
            foreach (var (frame, side) in (ReadOnlySpan<(int, float)>)[(9, 50), (12, 0), (15, -50)])
            {
                var (sin, cos) = MathF.SinCos((turn + 180 + side) * MathF.PI / 180);
                clip.Add(spark, frame, frame + 12, t => new Moment(cos * 42, sin * 42) { Scale = 0.8f + t, Rotation = t * 60, Opacity = 2 - 2 * t }, order: 1);
            }
        });
        return sprite;
    }

    private static void ForEachWay(AnimatedSprite sprite, int frames, Action<AnimatedClip, float, float, float> build)
    {
        for (var facing = 0; facing < 8; facing++)
        {
            // Clockwise from south; a crescent bulges to the west before it is turned.
            var angle = -90 - facing * 45;
            // Facing 0 gives -90 degrees, the direction (0, -1) and a turn of -270. Facing 2 is
            // west, where a turn of -360 leaves the crescent as it was drawn.
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            build(sprite.Clip($"slash_{facing}", frames), cos, sin, angle - 180);
        }
    }

    private static AnimatedSprite Claws()
    {
        var sprite = new AnimatedSprite();
        var clip = sprite.Clip("slash", 28);
        var claw = Motes.Crescent(new SKColor(0xB4, 0x2A, 0x6E), new SKColor(0xFF, 0xC4, 0xE0), 80, 0.24f);
        for (var i = 0; i < 3; i++)
        {
            // Three claws stand 11 apart and start two frames after each other, the last ending at
            // frame 26. Each grows from a tenth of its length to the whole by t = 0.225 while it
            // moves left and down, which looks like a tear.
            clip.Add(claw, i * 2, 22 + i * 2, t => new Moment((i - 1) * 11 + 12 - 8 * t, 18 - 18 * t) { Rotation = 38, ScaleX = 1, ScaleY = MathF.Min(1, t * 4 + 0.1f), Opacity = 3 - 3 * t });
        }

        clip.Burst(Motes.Spark(new SKColor(0xFF, 0x7A, 0xB4), 14), 7, 4, 26, 24);
        return sprite;
    }
}
