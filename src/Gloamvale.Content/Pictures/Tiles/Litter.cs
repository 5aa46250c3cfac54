/*
 * Makes small pictures of stones, plants, bones and other clutter to lay on floors. Each public
 * method only stores its colours and sizes and returns a function; calling that with a Random
 * shapes the thing in new Clay, and Thing then adds the ground, paints it and gives it a shadow.
 * Places come from random.Spread, whose number also serves to make later pieces smaller. Looks
 * depend on the order in which values are drawn from the Random, so an added or moved draw changes
 * what comes after it.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Things that lie about. They are dull and have no outline, so that nobody takes them for items.</summary>
internal static class Litter
{
    /// <summary>
    /// One view serves all the pictures here. The lamp's direction is scaled to length 1 and comes
    /// from the upper left, on the viewer's side.
    /// </summary>
    private static readonly View View = new(TileSet.Pixels * 1.25f, 48) { Outline = 0, Samples = 3, Lamp = Vector3.Normalize(new Vector3(-0.35f, 1, 0.7f)) };

    public static Func<Random, Picture> Pebbles(string color, float glow = 0) => Thing((clay, random) => ShapeStones(clay, random, Matt(color) with { Glow = glow }, 4, 0.05f, 0.22f));

    public static Func<Random, Picture> Rubble(string color) => Thing((clay, random) => ShapeStones(clay, random, Matt(color), 8, 0.125f, 0.29f));

    /// <summary>Dark rocks around coals that still glow.</summary>
    public static Func<Random, Picture> Embers(string rock, string coal) => Thing((clay, random) =>
    {
        // Both calls draw from the same Random, so the rocks get places of their own instead of
        // repeating those of the coals.
        ShapeStones(clay, random, Matt(coal) with { Glow = 0.9f }, 9, 0.055f, 0.24f);
        ShapeStones(clay, random, Matt(rock), 5, 0.115f, 0.23f);
    });

    public static Func<Random, Picture> Bones(string color, bool hasSkull) => Thing((clay, random) =>
    {
        var bone = Matt(color);
        // With a skull, four places are spread and the first is dropped, which leaves three bones;
        // without one there are two. The numbers come from Spread, so skipping doesn't restart
        // them.
        foreach (var (number, place) in random.Spread(hasSkull ? 4 : 2, hasSkull ? 0.24f : 0.14f).Skip(hasSkull ? 1 : 0))
        {
            // The bone turns about its own middle before it is moved; the other order would swing
            // it around the cell. The height of 0.018 rests its radius of 0.017 on the ground.
            clay.In(Matrix4x4.CreateRotationY(number * 1.2f + random.NextSingle()) * Matrix4x4.CreateTranslation(place with { Y = 0.018f }), () =>
            {
                clay.Part().Limb(bone, new Vector3(-0.09f, 0, 0), new Vector3(0.09f, 0, 0), 0.017f, 0.017f);
                for (var knob = 0; knob < 4; knob++)
                {
                    // The index places two knobs at each end: X is -0.1 or 0.1, Z is -0.018 or
                    // 0.018.
                    clay.Ball(bone, new Vector3(knob % 2 * 0.2f - 0.1f, 0, knob / 2 * 0.036f - 0.018f), 0.023f);
                }
            });
        }

        if (hasSkull)
        {
            clay.In(Clay.Turn(new Vector3(-30, random.Between(-25, 25), 14)) * Matrix4x4.CreateTranslation(0, 0.08f, 0), () =>
            {
                clay.Part().Ball(bone, Vector3.Zero, new Vector3(0.1f, 0.09f, 0.09f));
                clay.Box(bone, new Vector3(0, -0.085f, 0.03f), new Vector3(0.05f, 0.03f, 0.04f), 0.015f, 0.02f);
                // The eye sockets are paint, not holes: two dark shapes that reach through the
                // front of the skull and colour its surface there.
                clay.Paint(() =>
                {
                    clay.Ball(Matt("#4A4062"), new Vector3(-0.042f, -0.015f, 0.08f), new Vector3(0.027f, 0.03f, 0.06f));
                    clay.Ball(Matt("#4A4062"), new Vector3(0.042f, -0.015f, 0.08f), new Vector3(0.027f, 0.03f, 0.06f));
                });
            });
        }
    });

    /// <summary>Tufts of grass; tall ones pass for ferns.</summary>
    public static Func<Random, Picture> Weeds(string color, float height) => Thing((clay, random) =>
    {
        foreach (var (number, place) in random.Spread(3, 0.19f))
        {
            for (var blade = -2; blade <= 2; blade++)
            {
                // Later tufts and outer blades are shorter. With number 2 and blade 2 the factors
                // are 0.6 and 0.66, so the blade has about 0.4 of the full height.
                var tall = height * (1 - number * 0.2f) * (1 - Math.Abs(blade) * 0.17f);
                var lean = blade * height * 0.2f + random.Between(-0.02f, 0.02f);
                // At 0.65 of its height the blade has gone less than half of its lean sideways,
                // and at the tip 1.2 times, so it bends outwards instead of standing straight.
                clay.Part().Chain(Matt(color), [(place, 0.016f), (place + new Vector3(lean * 0.45f, tall * 0.65f, 0), 0.021f), (place + new Vector3(lean * 1.2f, tall, 0), 0.004f)], 0.005f);
            }
        }
    });

    public static Func<Random, Picture> Mushrooms(string cap) => Thing((clay, random) =>
    {
        foreach (var (number, place) in random.Spread(5, 0.25f))
        {
            // Sizes shrink from 0.095 to 0.043 at number 4. Stem, cap and height all scale with
            // it, so small mushrooms keep their proportions.
            var size = 0.095f - number * 0.013f;
            var top = place + new Vector3(random.Between(-0.02f, 0.02f), size * 1.9f, 0);
            clay.Part().Limb(Matt("#D8CEC4"), place, top, size * 0.36f, size * 0.28f);
            clay.Part().Ball(Matt(cap), top, new Vector3(size, size * 0.5f, size * 0.85f));
        }
    });

    /// <summary>Ice or glassy rock that has grown out of the ground.</summary>
    public static Func<Random, Picture> Spikes(string color) => Thing((clay, random) =>
    {
        foreach (var (number, place) in random.Spread(6, 0.25f))
        {
            // Number 0 is 0.46 high and number 5 only 0.15. The foot gets thinner with the height,
            // and the tip leans away from the middle by a quarter of X.
            var height = 0.46f - number * 0.062f;
            clay.Part().Limb(Matt(color) with { Gloss = 0.4f }, place, place + new Vector3(place.X * 0.25f, height, 0), 0.035f + height * 0.12f, 0.006f);
        }
    });

    /// <summary>A drift of snow or sand.</summary>
    public static Func<Random, Picture> Drift(string color, string shade) => Thing((clay, random) =>
    {
        foreach (var (number, place) in random.Spread(5, 0.25f))
        {
            // No new part is opened, so the mounds melt into one drift. Number 4 still has 0.4 of
            // the full size.
            clay.Ball(Matt(color) with { Shade = Palette.Parse(shade) }, place, new Vector3(0.2f, 0.15f, 0.15f) * (1 - number * 0.15f), 0.05f);
        }
    });

    /// <summary>What is left of a fluted pillar: a piece that lies on its side, among chips.</summary>
    public static Func<Random, Picture> FallenPillar(string color) => Thing((clay, random) =>
    {
        var stone = Matt(color);
        // The pillar is modelled upright, laid on its side, swung by 20 to 40 degrees and raised
        // last. Its radius of 0.105 is more than the height of 0.09, so it sinks 0.015 into the
        // ground.
        clay.In(Clay.Turn(new Vector3(0, 0, 90)) * Matrix4x4.CreateRotationY(random.Between(0.35f, 0.7f)) * Matrix4x4.CreateTranslation(0, 0.09f, -0.04f), () =>
        {
            clay.Part().Disc(stone, Vector3.Zero, 0.105f, 0.19f, 0.01f);
            clay.Carve(() =>
            {
                // Ten cutters stand just outside the shaft: at 0.114 with a radius of 0.024 they
                // bite down to 0.09, so each flute is 0.015 deep. They are longer than the shaft,
                // so the flutes run out at both ends.
                for (var flute = 0; flute < 10; flute++)
                {
                    var (sin, cos) = MathF.SinCos(flute * MathF.Tau / 10);
                    clay.Limb(stone, new Vector3(sin * 0.114f, -0.2f, cos * 0.114f), new Vector3(sin * 0.114f, 0.2f, cos * 0.114f), 0.024f, 0.024f);
                }
            });
            // This slab comes after the carving and in its own part, so it keeps its edges whole.
            clay.Part().Box(stone, new Vector3(0, -0.2f, 0), new Vector3(0.125f, 0.03f, 0.125f), 0.012f);
        });
        ShapeStones(clay, random, stone, 5, 0.05f, 0.3f);
    });

    public static Func<Random, Picture> Candles(string wax) => Thing((clay, random) =>
    {
        foreach (var (number, place) in random.Spread(4, 0.19f))
        {
            // This is half the candle's height, as Disc measures from its middle: the first one
            // stands from 0 to 0.24. Number 5 would come out negative, so the count of 4 can't
            // grow much without a smaller step.
            var height = 0.12f - number * 0.027f;
            clay.Part().Disc(Matt(wax), place with { Y = height }, 0.036f, height, 0.012f);
            clay.Ball(Matt(wax), place, new Vector3(0.07f, 0.018f, 0.06f), 0.02f);
            clay.Part().Limb(new Material(Palette.Parse("#FFC65A")) { Flat = true }, place with { Y = height * 2 + 0.04f }, place with { Y = height * 2 + 0.12f }, 0.02f, 0.003f);
        }
    });

    /// <summary>A low stump with its roots.</summary>
    public static Func<Random, Picture> Stump(string bark, string wood) => Thing((clay, random) =>
    {
        clay.Disc(Matt(bark), new Vector3(0, 0.06f, 0), 0.135f, 0.08f, 0.015f);
        for (var root = 0; root < 6; root++)
        {
            // Roots are 1.05 radians apart and stray by less than 0.5, so they keep their order
            // around the stump.
            var (sin, cos) = MathF.SinCos(root * MathF.Tau / 6 + random.Between(0, 0.5f));
            var (outwards, aside) = (new Vector3(sin, 0, cos), new Vector3(cos, 0, -sin) * random.Between(-0.06f, 0.06f));
            // The root swings to one side at 0.2 and to the other at 0.31, which gives it a bend
            // like an S.
            clay.Chain(Matt(bark), [(outwards * 0.1f + new Vector3(0, 0.03f, 0), 0.05f), (outwards * 0.2f + aside, 0.035f), (outwards * 0.31f - aside, 0.012f)], 0.02f);
        }

        clay.Paint(() =>
        {
            // Discs go from large to small because each covers the middle of the one before. What
            // stays visible on the top at 0.14 is wood, a thin ring of bark from 0.065 to 0.052,
            // and wood again.
            foreach (var (color, radius) in (ReadOnlySpan<(string, float)>)[(wood, 0.11f), (bark, 0.065f), (wood, 0.052f)])
            {
                clay.Disc(Matt(color), new Vector3(0, 0.14f, 0), radius, 0.02f, 0);
            }
        });
    });

    private static Material Matt(string color) => new(Palette.Parse(color)) { Gloss = 0 };

    private static void ShapeStones(Clay clay, Random random, Material stone, int count, float largest, float reach)
    {
        foreach (var (number, place) in random.Spread(count, reach))
        {
            // Stones come largest first. Of four, the last has 1 - 0.72 * 3 / 4 = 0.46 of the full
            // size. The float factor comes first, so the division isn't cut to whole numbers.
            var size = largest * (1 - 0.72f * number / count);
            // The copy of the material is darkened by up to 12 percent for this stone alone. The
            // middle lies at 0.4 of the size but the half height is 0.7, so the stone is partly
            // sunk.
            clay.Part().Box(stone with { Color = stone.Color * random.Between(0.88f, 1) }, place with { Y = size * 0.4f }, new Vector3(size, size * 0.7f, size * 0.8f), size * 0.35f,
                turn: new Vector3(random.Between(-20, 20), random.Between(0, 90), random.Between(-20, 20)));
        }
    }

    /// <summary>Paints a shape that is sunk into the ground up to height 0, with a soft shadow.</summary>
    private static Func<Random, Picture> Thing(Action<Clay, Random> shape) => random =>
    {
        var clay = new Clay();
        shape(clay, random);
        // The top of this disc lies at 0, the ground. It must be in the clay before painting, so
        // that it can cover what reaches below.
        clay.Part().Disc(Material.Hidden, new Vector3(0, -0.1f, 0), 0.6f, 0.1f, 0);
        var picture = Painter.Paint(clay, View);
        return Sketch.Draw(TileSet.Pixels, TileSet.Pixels, sketch =>
        {
            // The filter draws the picture together with its shadow, offset to the right and down.
            using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(1.5f, 2.5f, 1.4f, 1.4f, new SKColor(0x18, 0x0E, 0x30, 0xA0)) };
            sketch.Draw(picture, 0, 0, shadow);
        });
    };
}
