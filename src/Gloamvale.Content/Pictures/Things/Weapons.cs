/*
 * Builds the pictures of hand-held weapons and arrows from simple solids. Each public array holds
 * delegates; running one on a Clay passes its materials and sizes to a private builder, which adds
 * the pieces from the grip upwards. The builders share no changing state, only materials. A blade
 * has no position of its own, so the builders wrap it in a translation, and neighbouring pieces
 * overlap or are covered by a ring or guard to hide the joints.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>Everything held in the right hand, with the grip at the origin and the business end above.</summary>
internal static class Weapons
{
    /// <summary>By picture number, from 1 on.</summary>
    public static readonly Action<Clay>[] Swords =
    [
        clay => Sword(clay, Paints.Wood, Paints.DarkWood, Paints.Leather, 0.5f, 0.05f),
        clay => Sword(clay, Paints.Steel, Paints.Leather, Paints.DarkWood, 0.5f, 0.05f),
        clay => Sword(clay, Paints.Steel, Paints.Gold, Paints.Blue, 0.6f, 0.065f, Paints.Gem("#FF5A5A")),
        Axe,
        clay => Sword(clay, new Material(Palette.Parse("#FF7A3C")) { Glow = 0.35f, Gloss = 0.8f }, Paints.Black, Paints.Red, 0.6f, 0.07f, Paints.Gem("#FFD75E")),
        clay => Sword(clay, new Material(Palette.Parse("#8FE2FF")) { Glow = 0.3f, Gloss = 0.9f }, Paints.Silver, Paints.Blue, 0.6f, 0.06f, Paints.Gem("#4F8CFF")),
        Saber,
        Mace,
        clay => Sword(clay, new Material(Palette.Parse("#FFE66B")) { Glow = 0.3f, Gloss = 0.9f }, Paints.Violet, Paints.Black, 0.58f, 0.055f, Paints.Gem("#B07BFF")),
        Spear,
        clay => Sword(clay, new Material(Palette.Parse("#6A5A8E")) { Metal = 0.3f }, Paints.Red, Paints.Black, 0.64f, 0.08f, Paints.Gem("#FF3E7A")),
        clay => Sword(clay, Paints.Silver, Paints.Gold, Paints.White, 0.66f, 0.075f, Paints.Gem("#5EE0FF")),
    ];

    /// <summary>
    /// Must stay above Wands, which reads it while the static fields are being set, in textual
    /// order. Gems are kept as colour strings and made into materials only when a wand is drawn.
    /// </summary>
    private static readonly (string Gem, Material Shaft)[] WandLooks =
    [
        ("#FF5C6C", Paints.Wood), ("#5AB8FF", Paints.DarkWood), ("#FFD24F", Paints.Wood), ("#6EE38A", Paints.DarkWood), ("#C07BFF", Paints.Silver),
        ("#FF9A4A", Paints.Black), ("#FFFFFF", Paints.Gold), ("#4FE0D0", Paints.Wood), ("#FF7AC8", Paints.Silver), ("#7A6CFF", Paints.Black),
        ("#C8F060", Paints.Silver), ("#FF3A3A", Paints.Gold), ("#B8C8D8", Paints.Wood), ("#FFE0C0", Paints.DarkWood), ("#3A8A6A", Paints.Gold), ("#F8F060", Paints.Black),
        ("#D070A0", Paints.DarkWood),
    ];

    /// <summary>
    /// The head repeats every four wands, apart from gem and shaft: wand 17 has i = 16 and so head
    /// 0 again.
    /// </summary>
    public static readonly Action<Clay>[] Wands =
        [.. WandLooks.Select((look, i) => (Action<Clay>)(clay => Wand(clay, Paints.Gem(look.Gem), look.Shaft, i % 4)))];

    public static readonly Action<Clay>[] Arrows =
    [
        clay => Arrow(clay, Paints.Wood, Paints.Steel, Paints.White),
        clay => Arrow(clay, Paints.Iron, Paints.Iron, Paints.Blue),
        clay => Arrow(clay, Paints.Gold, Paints.Silver, Paints.Red),
        clay => Arrow(clay, Paints.Violet, Paints.Gem("#8CF0FF"), Paints.Gem("#C9A0FF")),
        clay => Arrow(clay, Paints.DarkWood, Paints.White, Paints.Wood, 0.13f, 0.075f),
        clay => Arrow(clay, Paints.Wood, Paints.Black, Paints.Gem("#6EE38A"), 0.2f, 0.045f),
        clay => Arrow(clay, Paints.DarkWood, Paints.Gem("#FF9A4A"), Paints.Red, 0.17f, 0.07f),
        clay => Arrow(clay, Paints.Silver, Paints.Gem("#5AB8FF"), Paints.White, 0.22f, 0.06f),
        clay => Arrow(clay, Paints.Black, Paints.Iron, Paints.Violet, 0.24f, 0.085f),
        clay => Arrow(clay, Paints.Silver, Paints.Gold, Paints.Gem("#FFD24F"), 0.19f, 0.08f),
    ];

    /// <summary>
    /// Without a gem the guard stays plain, as on the first two swords. The last value given to
    /// Blade grows with the width: 0.05 gives 0.085, and 0.08 gives 0.136.
    /// </summary>
    private static void Sword(Clay clay, Material blade, Material guard, Material grip, float length, float width, Material? gem = null)
    {
        clay.Part().Limb(grip, new Vector3(0, -0.07f, 0), new Vector3(0, 0.05f, 0), 0.024f, 0.024f);
        clay.Part().Ball(guard, new Vector3(0, -0.095f, 0), 0.038f);
        clay.In(Matrix4x4.CreateTranslation(0, 0.06f, 0), () => clay.Part().Blade(blade, length, width, 0.024f, width * 1.7f));
        // The guard covers the small gap between the grip's end at 0.05 and the blade's start at
        // 0.06. It gets thinner and bends upwards towards both ends.
        clay.Part().Chain(guard,
        [
            (new Vector3(-0.13f, 0.09f, 0), 0.022f), (new Vector3(-0.05f, 0.06f, 0), 0.032f),
            (new Vector3(0.05f, 0.06f, 0), 0.032f), (new Vector3(0.13f, 0.09f, 0), 0.022f),
        ], 0.02f);
        if (gem is not null)
        {
            clay.Part().Ball(gem, new Vector3(0, 0.065f, 0.03f), 0.028f);
        }
    }

    private static void Axe(Clay clay)
    {
        clay.Part().Limb(Paints.DarkWood, new Vector3(0, -0.1f, 0), new Vector3(0, 0.56f, 0), 0.026f, 0.022f);
        // The head needs a piece of its own before the carving: the lower ball lies 0.08 from the
        // shaft with a radius of 0.14 and would cut right through a handle in the same piece.
        clay.Part().Disc(Paints.Steel, new Vector3(0.06f, 0.42f, 0), 0.19f, 0.026f, 0.012f, turn: new Vector3(90, 0, 0));
        clay.Carve(() =>
        {
            clay.Ball(Paints.Steel, new Vector3(0.08f, 0.65f, 0), 0.14f);
            clay.Ball(Paints.Steel, new Vector3(0.08f, 0.19f, 0), 0.14f);
            // Takes away all of the disc left of -0.2 + 0.17 = -0.03, so the edge points to one
            // side only. The two balls above hollow the head's top and bottom.
            clay.Box(Paints.Steel, new Vector3(-0.2f, 0.42f, 0), new Vector3(0.17f, 0.3f, 0.2f), 0);
        });
        clay.Part().Ring(Paints.Gold, new Vector3(0, 0.42f, 0), 0.028f, 0.018f);
    }

    private static void Saber(Clay clay)
    {
        clay.Part().Limb(Paints.Red, new Vector3(0, -0.1f, 0), new Vector3(0, 0.04f, 0), 0.024f, 0.024f);
        // The points drift to the right, 0.02, 0.08, 0.17, which bends the blade, and the last
        // radius of 0.004 makes the tip.
        clay.Part().Chain(Paints.Steel,
            [(new Vector3(0, 0.06f, 0), 0.036f), (new Vector3(0.02f, 0.3f, 0), 0.042f), (new Vector3(0.08f, 0.5f, 0), 0.034f), (new Vector3(0.17f, 0.66f, 0), 0.004f)], 0.01f);
        clay.Part().Disc(Paints.Gold, new Vector3(0, 0.055f, 0), 0.075f, 0.014f, 0.01f);
    }

    private static void Mace(Clay clay)
    {
        clay.Part().Limb(Paints.Leather, new Vector3(0, -0.1f, 0), new Vector3(0, 0.4f, 0), 0.025f, 0.03f);
        clay.Part().Ball(Paints.Iron, new Vector3(0, 0.48f, 0), 0.11f);
        for (var i = 0; i < 8; i++)
        {
            // Eight spikes in a circle, an eighth of a turn apart. The added 0.4 keeps them off
            // the upright: number 0 ends at about x = 0.064, y = 0.632.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4 + 0.4f);
            // Starts at 0.09, inside the ball of 0.11, so that no spike floats. Without Part() the
            // spikes belong to the head.
            clay.Limb(Paints.Iron, new Vector3(sin * 0.09f, 0.48f + cos * 0.09f, 0.02f), new Vector3(sin * 0.165f, 0.48f + cos * 0.165f, 0.03f), 0.034f, 0.004f, 0.01f);
        }
        // The circle lies almost flat, so one more spike points at the viewer.
        clay.Limb(Paints.Iron, new Vector3(0, 0.48f, 0.08f), new Vector3(0, 0.48f, 0.17f), 0.034f, 0.004f, 0.01f);
    }

    private static void Spear(Clay clay)
    {
        clay.Part().Limb(Paints.Wood, new Vector3(0, -0.16f, 0), new Vector3(0, 0.5f, 0), 0.02f, 0.02f);
        clay.In(Matrix4x4.CreateTranslation(0, 0.48f, 0), () => clay.Part().Blade(Paints.Steel, 0.26f, 0.06f, 0.024f, 0.17f));
        // Sits where shaft and blade overlap, between 0.48 and 0.5, and hides the change.
        clay.Part().Ring(Paints.Red, new Vector3(0, 0.47f, 0), 0.026f, 0.022f);
    }

    /// <summary>
    /// The shaft ends at 0.4, and every head starts close to that height. A new head needs its own
    /// case and a larger divisor in Wands.
    /// </summary>
    private static void Wand(Clay clay, Material gem, Material shaft, int head)
    {
        clay.Part().Limb(shaft, new Vector3(0, -0.12f, 0), new Vector3(0, 0.4f, 0), 0.022f, 0.026f);
        switch (head)
        {
            case 0:
                clay.Part().Ring(Paints.Gold, new Vector3(0, 0.5f, 0), 0.09f, 0.02f, turn: new Vector3(90, 0, 0));
                clay.Part().Ball(gem, new Vector3(0, 0.5f, 0), 0.062f);
                break;
            case 1:
                clay.Part().Crystal(gem, new Vector3(0, 0.52f, 0), 0.06f, 0.13f, 6, 0.35f);
                clay.Part().Ring(Paints.Silver, new Vector3(0, 0.42f, 0), 0.035f, 0.02f);
                break;
            case 2:
                // Goes on from the shaft's end in the same material, left, up and back to the
                // right, so the wood curls round the gem.
                clay.Part().Chain(shaft, [(new Vector3(0, 0.4f, 0), 0.03f), (new Vector3(-0.09f, 0.5f, 0), 0.03f), (new Vector3(-0.04f, 0.62f, 0), 0.022f), (new Vector3(0.06f, 0.6f, 0), 0.012f)], 0.03f);
                clay.Part().Ball(gem, new Vector3(0.02f, 0.5f, 0), 0.052f);
                break;
            default:
                clay.Part().Ball(gem, new Vector3(0, 0.48f, 0), 0.07f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    // The prongs lean outwards and thin to a point, holding the gem from both
                    // sides.
                    clay.Part().Limb(Paints.Gold, new Vector3(side * 0.05f, 0.42f, 0), new Vector3(side * 0.12f, 0.58f, 0), 0.026f, 0.006f);
                }

                break;
        }
    }

    /// <summary>
    /// The default sizes serve the plain arrows; others pass their own. The head's last value
    /// follows the length, 0.15 * 0.8 = 0.12, and its start at 0.2 overlaps the shaft, which ends
    /// at 0.24.
    /// </summary>
    private static void Arrow(Clay clay, Material shaft, Material head, Material feather, float length = 0.15f, float width = 0.052f)
    {
        clay.Part().Limb(shaft, new Vector3(0, -0.26f, 0), new Vector3(0, 0.24f, 0), 0.015f, 0.015f);
        clay.In(Matrix4x4.CreateTranslation(0, 0.2f, 0), () => clay.Part().Blade(head, length, width, 0.026f, length * 0.8f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Limb(feather, new Vector3(side * 0.016f, -0.18f, 0), new Vector3(side * 0.05f, -0.3f, 0), 0.014f, 0.024f);
        }
    }
}
