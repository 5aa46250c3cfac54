/*
 * Builds the bag's pictures out of simple solids: every public array holds delegates, and running
 * one on a Clay shapes that picture. The place in the array picks colours and a variant, a lambda
 * hands them to a private builder, and the builder adds its solids through Clay. Part() starts a
 * new piece, while shapes, paint and carving without it go to the piece begun last, so the order
 * of calls matters. Up is +y, and details meant to be seen lie towards +z.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>Things for the bag, each around the origin and about as large as a hand is long.</summary>
internal static class Wares
{
    private static readonly Material Crust = new(Palette.Parse("#E3A04E")) { Gloss = 0.25f };
    private static readonly Material Crumb = new(Palette.Parse("#FFE8B4")) { Gloss = 0.05f };
    private static readonly Material Mould = new(Palette.Parse("#7FA860")) { Gloss = 0 };
    private static readonly Material Meat = new(Palette.Parse("#C96A48")) { Gloss = 0.4f };
    private static readonly Material Cream = new(Palette.Parse("#FFF4E4")) { Gloss = 0.2f };

    /// <summary>By picture number, from 1 on, like all lists here.</summary>
    public static readonly Action<Clay>[] Foods =
    [
        clay => Loaf(clay, Crust, Crumb, 0.3f),
        clay => Loaf(clay, Crust, Crumb, 0.4f),
        clay => Loaf(clay, Mould, new Material(Palette.Parse("#55784E")) { Gloss = 0 }, 0.3f),
        Bun,
        Cake,
        RiceBall,
    ];

    /// <summary>
    /// Must stand above Potions, Scrolls and Rings: static fields are set in textual order, and
    /// those lists read this one at once, so further down it would still be null and the type would
    /// fail to load.
    /// </summary>
    private static readonly string[] Juices =
        ["#F04860", "#4AA0F0", "#5CCB62", "#FFC83C", "#A868E8", "#FF8A3C", "#48D0C8", "#F07AC0", "#8A5A44", "#E8E4F4", "#5A5AD8", "#A8D840", "#C83A8C", "#6E7088", "#B8763A", "#9AD8FF", "#FFE9A0", "#7C8A5A", "#D8402A"];

    /// <summary>
    /// The bottle shape repeats every four pictures while the juice changes each time. Picture 6
    /// has i = 5, so it gets the sixth juice in bottle 5 % 4 = 1.
    /// </summary>
    public static readonly Action<Clay>[] Potions = [.. Juices.Select((juice, i) => (Action<Clay>)(clay => Potion(clay, juice, i % 4)))];

    /// <summary>
    /// Uses the first 14 colours; odd i means that the even picture numbers carry a seal.
    /// </summary>
    public static readonly Action<Clay>[] Scrolls = [.. Juices.Take(14).Select((ribbon, i) => (Action<Clay>)(clay => Scroll(clay, ribbon, i % 2 == 1)))];

    /// <summary>
    /// Band and cut repeat every 3 and every 4 pictures, so the twelve rings show each pairing of
    /// band and cut once. Picture 6 has i = 5: 5 % 3 = 2 gives copper, 5 % 4 = 1 the round stone.
    /// </summary>
    public static readonly Action<Clay>[] Rings = [.. Juices.Take(12).Select((gem, i) => (Action<Clay>)(clay => Ring(clay, (i % 3) switch { 0 => Paints.Gold, 1 => Paints.Silver, _ => Paints.Copper }, gem, i % 4)))];

    /// <summary>
    /// Growth 0 adds the right shoot, 1 the left one and 2 both, in turn through the colours.
    /// </summary>
    public static readonly Action<Clay>[] Crystals = [.. ((string[])["#6FDDFF", "#FF7A9C", "#FFD45A", "#8CF08C", "#C08CFF", "#FF9A5A", "#F4F8FF", "#6A7CFF", "#3FC9A8", "#E85AD0", "#C8E858", "#B8A08C", "#FF5A4A", "#A8D0F0", "#6A5A9C", "#FFE8A0"]).Select((color, i) => (Action<Clay>)(clay => Crystal(clay, color, i % 3)))];

    public static readonly Action<Clay>[] Golds = [Coins];

    public static readonly Action<Clay>[] Tickets = [clay => Ticket(clay, "#F0905A")];

    public static readonly Action<Clay>[] Feeds = [Drumstick, Fish, Berries, Bone];

    public static readonly Action<Clay>[] Medals = [clay => Medal(clay, Paints.Gold, Paints.Red)];

    /// <summary>
    /// The length is a scale, not the full size: at 0.3 the limb runs from -0.165 to 0.165, and its
    /// round ends add 0.17 on each side. The scores are spread by the same scale, at -0.18, 0 and
    /// 0.18, so they stay on longer loaves too.
    /// </summary>
    private static void Loaf(Clay clay, Material crust, Material crumb, float length) => clay.In(Clay.Turn(new Vector3(0, 0, 24)), () =>
    {
        clay.Part().Limb(crust, new Vector3(-length * 0.55f, 0, 0), new Vector3(length * 0.55f, 0, 0), 0.17f, 0.17f);
        clay.Paint(() =>
        {
            foreach (var x in (ReadOnlySpan<float>)[-0.6f, 0, 0.6f])
            {
                clay.Ball(crumb, new Vector3(x * length, 0.06f, 0.15f), new Vector3(0.032f, 0.11f, 0.12f), turn: new Vector3(0, 0, -22));
            }
        });
    });

    private static void Bun(Clay clay)
    {
        clay.Part().Ball(Crust, new Vector3(0, -0.03f, 0), new Vector3(0.33f, 0.24f, 0.28f));
        // Colours the underside only: the bun reaches down to -0.27, and the painted ball ends at
        // -0.24 + 0.1 = -0.14.
        clay.Paint(() => clay.Ball(Crumb, new Vector3(0, -0.24f, 0.05f), new Vector3(0.4f, 0.1f, 0.4f)));
        clay.Part().Ball(Paints.Red, new Vector3(0, 0.21f, 0.04f), 0.05f);
    }

    private static void Cake(Clay clay)
    {
        clay.Part().Disc(Crust, new Vector3(0, -0.14f, 0), 0.32f, 0.1f, 0.04f);
        // The sponge ends at -0.04 and the cream starts at -0.08, so no gap shows. The cream is
        // wider by 0.005, which keeps it outermost where the two overlap.
        clay.Part().Disc(Cream, new Vector3(0, 0.0f, 0), 0.325f, 0.08f, 0.06f);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            // The balls sink 0.025 into the cream, whose top is at 0.08. Seven is odd, so the
            // colours don't alternate all the way round: numbers 6 and 0 are neighbours and both
            // red.
            clay.Part().Ball(i % 2 == 0 ? Paints.Red : Cream, new Vector3(sin * 0.23f, 0.12f, cos * 0.23f), 0.065f);
        }
    }

    private static void RiceBall(Clay clay)
    {
        clay.Part().Limb(Cream, new Vector3(-0.13f, -0.1f, 0), new Vector3(0.13f, -0.1f, 0), 0.15f, 0.15f);
        // Joins the piece of the lower limb, so a wide foot and a narrowing upright make one
        // rounded triangle.
        clay.Limb(Cream, new Vector3(0, -0.08f, 0), new Vector3(0, 0.12f, 0), 0.16f, 0.12f, 0.1f);
        // Reaches z = 0.18, past the rice at 0.15, so the wrapper stands out in front instead of
        // vanishing inside.
        clay.Part().Box(new Material(Palette.Parse("#2E4A44")), new Vector3(0, -0.15f, 0.02f), new Vector3(0.1f, 0.11f, 0.16f), 0.02f);
    }

    private static void Potion(Clay clay, string juice, int bottle) => clay.In(Clay.Turn(new Vector3(0, 0, -12)), () =>
    {
        var liquid = new Material(Palette.Parse(juice)) { Gloss = 0.9f, Glow = 0.08f };
        // The square bottle goes up to -0.08 + 0.23 = 0.15, so it needs a higher neck. Lip and
        // cork are placed from this value and follow along.
        var neck = bottle == 2 ? 0.26f : 0.2f;
        // One piece for body and neck: the cases below add to it without Part(), so the liquid can
        // be painted over the glass as a whole.
        clay.Part();
        switch (bottle)
        {
            case 0:
                clay.Ball(Paints.Glass, new Vector3(0, -0.1f, 0), 0.24f);
                break;
            case 1:
                clay.Limb(Paints.Glass, new Vector3(0, -0.17f, 0), new Vector3(0, 0.12f, 0), 0.23f, 0.05f);
                break;
            case 2:
                clay.Box(Paints.Glass, new Vector3(0, -0.08f, 0), new Vector3(0.17f, 0.23f, 0.14f), 0.07f);
                break;
            default:
                clay.Ball(Paints.Glass, new Vector3(0, -0.12f, 0), new Vector3(0.27f, 0.19f, 0.2f));
                clay.Ball(Paints.Glass, new Vector3(0, 0.06f, 0), 0.12f, 0.06f);
                break;
        }
        clay.Limb(Paints.Glass, new Vector3(0, 0.05f, 0), new Vector3(0, neck, 0), 0.07f, 0.065f, 0.06f);
        // The box is far wider than any bottle, but paint only colours glass that is there. Its
        // turn of 12 undoes the bottle's -12, which keeps the surface level in the tilted bottle,
        // at about -0.36 + 0.34 = -0.02.
        clay.Paint(() => clay.Box(liquid, new Vector3(0, -0.36f, 0), new Vector3(0.6f, 0.34f, 0.6f), 0, turn: new Vector3(0, 0, 12)));
        clay.Part().Ring(Paints.Glass, new Vector3(0, neck, 0), 0.06f, 0.026f);
        clay.Part().Limb(Paints.Cork, new Vector3(0, neck + 0.02f, 0), new Vector3(0, neck + 0.08f, 0), 0.05f, 0.056f);
    });

    private static void Scroll(Clay clay, string ribbon, bool isSealed) => clay.In(Clay.Turn(new Vector3(0, 0, 32)), () =>
    {
        var tie = new Material(Palette.Parse(ribbon)) { Gloss = 0.4f };
        clay.Part().Disc(Paints.Paper, Vector3.Zero, 0.12f, 0.32f, 0.02f, turn: new Vector3(0, 0, 90));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Disc(Paints.DarkWood, new Vector3(side * 0.34f, 0, 0), 0.05f, 0.05f, 0.02f, turn: new Vector3(0, 0, 90));
            clay.Part().Ball(tie, new Vector3(side * 0.4f, 0, 0), 0.055f);
        }
        // Wider than the paper by 0.015, or the ribbon would be hidden inside the roll. The turn
        // lays its axis along the roll, as with the paper and the end pieces.
        clay.Part().Disc(tie, Vector3.Zero, 0.135f, 0.045f, 0.015f, turn: new Vector3(0, 0, 90));
        if (isSealed)
        {
            // Turned to face +z and set at 0.14, where it just rises out of the ribbon's surface
            // at 0.135.
            clay.Part().Disc(Paints.Red, new Vector3(0, 0, 0.14f), 0.08f, 0.022f, 0.015f, turn: new Vector3(90, 0, 0));
        }
    });

    private static void Ring(Clay clay, Material band, string gem, int cut)
    {
        clay.Part().Ring(band, new Vector3(0, -0.1f, 0), 0.2f, 0.045f, turn: new Vector3(74, 0, 0));
        var stone = Paints.Gem(gem);
        clay.Part().Disc(band, new Vector3(0, 0.13f, 0.02f), 0.1f, 0.03f, 0.015f);
        switch (cut)
        {
            case 0:
                clay.Part().Crystal(stone, new Vector3(0, 0.22f, 0.02f), 0.11f, 0.13f, 6, 0.2f);
                break;
            case 1:
                clay.Part().Ball(stone, new Vector3(0, 0.2f, 0.02f), 0.11f);
                break;
            case 2:
                clay.Part().Box(stone, new Vector3(0, 0.2f, 0.02f), new Vector3(0.11f, 0.08f, 0.08f), 0.025f);
                break;
            default:
                foreach (var side in (ReadOnlySpan<float>)[-1, 0, 1])
                {
                    // The outer stones are lower and smaller: for side 1 the height is 0.2 - 0.04
                    // = 0.16 and the radius 0.075 - 0.02 = 0.055. The middle one keeps 0.2 and
                    // 0.075.
                    clay.Part().Ball(stone, new Vector3(side * 0.1f, 0.2f - MathF.Abs(side) * 0.04f, 0.03f), 0.075f - MathF.Abs(side) * 0.02f);
                }

                break;
        }
    }

    private static void Crystal(Clay clay, string color, int growth)
    {
        var gem = Paints.Gem(color);
        clay.Part().Crystal(gem, new Vector3(0, 0.03f, 0), 0.13f, 0.36f, 6, 0.4f, turn: new Vector3(0, 0, -6));
        if (growth != 1)
        {
            clay.Part().Crystal(gem, new Vector3(0.17f, -0.12f, 0.04f), 0.085f, 0.2f, 6, 0.4f, turn: new Vector3(0, 20, -28));
        }

        if (growth != 0)
        {
            clay.Part().Crystal(gem, new Vector3(-0.17f, -0.14f, 0.06f), 0.08f, 0.18f, 5, 0.4f, turn: new Vector3(0, 40, 30));
        }
    }

    /// <summary>One coin leans on a stack. Polished gold would mirror the lamp and turn white.</summary>
    private static void Coins(Clay clay)
    {
        var gold = new Material(Palette.Parse("#FFC938")) { Gloss = 0.1f };
        var stamp = new Material(Palette.Parse("#E89A1E")) { Gloss = 0.05f };
        for (var i = 0; i < 5; i++)
        {
            // Coins are 0.09 thick and 0.105 apart, which leaves a thin dark gap between them.
            // Every second one is shifted by 0.02 and darker, so the stack reads as single coins.
            clay.Part().Disc(i % 2 == 0 ? gold : stamp, new Vector3(0.18f + i % 2 * 0.02f, -0.26f + i * 0.105f, -0.16f), 0.23f, 0.045f, 0.02f);
        }

        // The left matrix applies first: the coin is tipped up around its own middle and then
        // moved in front of the stack. Swapped, the turn would swing the offset round as well.
        clay.In(Clay.Turn(new Vector3(78, 0, 0)) * Matrix4x4.CreateTranslation(-0.12f, -0.02f, 0.2f), () =>
        {
            clay.Part().Disc(gold, Vector3.Zero, 0.3f, 0.04f, 0.02f);
            clay.Paint(() =>
            {
                clay.Ring(stamp, new Vector3(0, 0.04f, 0), 0.215f, 0.022f);
                // Taller than the coin is thick, so the paint reaches the face from within; the
                // turn of 45 makes the square a diamond.
                clay.Box(stamp, Vector3.Zero, new Vector3(0.085f, 0.1f, 0.085f), 0.01f, turn: new Vector3(0, 45, 0));
            });
        });
    }

    private static void Ticket(Clay clay, string color) => clay.In(Clay.Turn(new Vector3(0, -14, 16)), () =>
    {
        clay.Part().Box(new Material(Palette.Parse(color)) { Gloss = 0.1f }, Vector3.Zero, new Vector3(0.37f, 0.2f, 0.018f), 0.015f);
        clay.Carve(() =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // The centres lie just outside the ends at 0.37, so each ball bites a half-round
                // notch as far in as 0.38 - 0.065 = 0.315.
                clay.Ball(Paints.Paper, new Vector3(side * 0.38f, 0, 0), 0.065f);
            }
        });
        clay.Paint(() =>
        {
            // The depth of 0.1 goes right through the card, which is only 0.018 to each side, so
            // the paint covers the face fully.
            clay.Box(Paints.Paper, new Vector3(-0.05f, 0, 0), new Vector3(0.19f, 0.13f, 0.1f), 0.02f);
            clay.Box(Paints.Paper, new Vector3(0.23f, 0, 0), new Vector3(0.012f, 0.2f, 0.1f), 0);
        });
        clay.Part().Crystal(new Material(Palette.Parse(color)) { Gloss = 0.3f }, new Vector3(-0.05f, 0, 0.02f), 0.05f, 0.09f, 4, 0.1f);
    });

    private static void Drumstick(Clay clay) => clay.In(Clay.Turn(new Vector3(0, 0, -38)), () =>
    {
        clay.Part().Limb(Meat, new Vector3(0, 0.06f, 0), new Vector3(0, -0.14f, 0), 0.22f, 0.09f);
        clay.Part().Limb(Paints.Bone, new Vector3(0, -0.18f, 0), new Vector3(0, -0.34f, 0), 0.042f, 0.038f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // No Part() here: the two knobs grow out of the bone begun just above.
            clay.Ball(Paints.Bone, new Vector3(side * 0.04f, -0.37f, 0), 0.055f, 0.02f);
        }
    });

    private static void Fish(Clay clay) => clay.In(Clay.Turn(new Vector3(0, 0, 20)), () =>
    {
        var scales = new Material(Palette.Parse("#6FB4E8")) { Gloss = 0.8f };
        clay.Part().Ball(scales, new Vector3(-0.05f, 0, 0), new Vector3(0.28f, 0.15f, 0.09f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Starts inside the body, which ends at x = 0.23, and forks up and down from there.
            clay.Limb(scales, new Vector3(0.2f, 0, 0), new Vector3(0.36f, side * 0.14f, 0), 0.05f, 0.03f, 0.05f);
        }

        clay.Limb(scales, new Vector3(-0.04f, 0.12f, 0), new Vector3(0.06f, 0.2f, 0), 0.05f, 0.015f, 0.03f);
        clay.Paint(() =>
        {
            clay.Ball(Paints.White, new Vector3(-0.05f, -0.13f, 0.05f), new Vector3(0.26f, 0.09f, 0.12f));
            clay.Ball(Paints.White, new Vector3(-0.21f, 0.04f, 0.07f), 0.042f);
            // Painted after the white of the eye, as later paint covers earlier paint; the other
            // way round the pupil would be lost.
            clay.Ball(new Material(Palette.Outline) { Flat = true }, new Vector3(-0.215f, 0.04f, 0.07f), 0.026f);
        });
    });

    private static void Berries(Clay clay)
    {
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-0.15f, -0.1f, 0), (0.14f, -0.08f, 0), (0, -0.18f, 0.1f), (-0.02f, 0.04f, 0.05f)])
        {
            clay.Part().Ball(Paints.Violet, new Vector3(x, y, z), 0.14f);
        }

        // Starts below the top of the upper berry at 0.04 + 0.14 = 0.18, so the stalk seems to
        // grow out of it.
        clay.Part().Chain(Paints.DarkWood, [(new Vector3(0, 0.14f, 0), 0.02f), (new Vector3(0.04f, 0.28f, 0), 0.018f)], 0);
        clay.Part().Ball(Paints.Green, new Vector3(0.15f, 0.23f, 0.02f), new Vector3(0.13f, 0.04f, 0.08f), turn: new Vector3(20, 0, 14));
    }

    private static void Bone(Clay clay) => clay.In(Clay.Turn(new Vector3(0, 0, 36)), () =>
    {
        clay.Part().Limb(Paints.Bone, new Vector3(-0.22f, 0, 0), new Vector3(0.22f, 0, 0), 0.06f, 0.06f);
        foreach (var x in (ReadOnlySpan<float>)[-0.27f, 0.27f])
        {
            foreach (var y in (ReadOnlySpan<float>)[-0.065f, 0.065f])
            {
                // All four knobs join the shaft's piece and overlap its ends.
                clay.Ball(Paints.Bone, new Vector3(x, y, 0), 0.085f, 0.03f);
            }
        }
    });

    private static void Medal(Clay clay, Material metal, Material ribbon)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The mirrored turn spreads the strips into a V. Their lower ends meet near the
            // middle, at 0.09 - 0.17 * sin 24° ≈ 0.02, and are hidden in the metal disc.
            clay.Part().Box(ribbon, new Vector3(side * 0.09f, 0.2f, -0.02f), new Vector3(0.06f, 0.17f, 0.014f), 0.01f, turn: new Vector3(0, 0, side * -24));
        }

        clay.Part().Disc(metal, new Vector3(0, -0.1f, 0), 0.21f, 0.036f, 0.02f, turn: new Vector3(90, 0, 0));
        // Half sunk into the disc: its face is at 0.036 and the ring reaches 0.048, so a low rim
        // is left standing.
        clay.Part().Ring(metal, new Vector3(0, -0.1f, 0.03f), 0.17f, 0.018f, turn: new Vector3(90, 0, 0));
        clay.Part().Crystal(metal, new Vector3(0, -0.1f, 0.045f), 0.07f, 0.1f, 4, 0.1f);
    }
}
