using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>Headgear for a head whose neck is at the origin and whose face looks to z.</summary>
internal static class Hats
{
    private static readonly Material Straw = new(Palette.Parse("#F3CF72")) { Gloss = 0.05f };

    /// <summary>By picture number. From 150 on they come in fours, a dye for each hero: champions, archers, wand bearers, thieves' foes.</summary>
    public static readonly Dictionary<int, Action<Clay>> All = Build();

    private static Dictionary<int, Action<Clay>> Build()
    {
        var hats = new Dictionary<int, Action<Clay>>
        {
            [1] = clay => Cap(clay, Paints.Leather, Paints.DarkWood),
            [2] = clay => Brimmed(clay, Straw, Paints.Red, 0.47f, 0.2f),
            [3] = clay => Helmet(clay, Paints.Steel, Paints.Gold, Paints.Red),
            [4] = clay => Pointed(clay, Paints.Violet, Paints.Gold),
            [5] = Crown,
            [6] = clay => Horned(clay, Paints.Iron),
            [7] = clay => Eared(clay, Paints.Black, new Material(Palette.Parse("#FF9DB4"))),
            [8] = Flower,
            [9] = Lid,
            [10] = Nightcap,
            [11] = clay => Cap(clay, Paints.Blue, Paints.Gold),
            [12] = clay => Brimmed(clay, Paints.White, Paints.Blue, 0.5f, 0.17f),
            [13] = clay => Helmet(clay, Paints.Gold, Paints.Red, Paints.Iron),
            [14] = clay => Feathered(clay, Paints.Black),
        };
        var dyes = new[] { Paints.Blue, Paints.Green, Paints.Red, Paints.Violet };
        for (var i = 0; i < dyes.Length; i++)
        {
            var dye = dyes[i];
            hats[150 + i] = clay => Winged(clay, dye);
            hats[160 + i] = clay => Feathered(clay, dye);
            hats[170 + i] = clay => Starred(clay, dye);
            hats[180 + i] = clay => DogEared(clay, dye);
        }
        return hats;
    }

    // Everything sits on this dome, a little wider than the hair.
    private static void Dome(Clay clay, Material cloth, float low)
    {
        clay.Part().Ball(cloth, new Vector3(0, 0.26f, -0.035f), new Vector3(0.335f, 0.29f, 0.315f));
        Hollow(clay, cloth, low);
    }

    // Nothing of the crown hangs out below the brim.
    private static void Hollow(Clay clay, Material cloth, float low) =>
        clay.Carve(() => clay.Box(cloth, new Vector3(0, low - 0.5f, 0), new Vector3(1, 0.5f, 1), 0));

    private static void Cap(Clay clay, Material cloth, Material band)
    {
        Dome(clay, cloth, 0.33f);
        clay.Part().Ball(band, new Vector3(0, 0.345f, 0.24f), new Vector3(0.24f, 0.03f, 0.17f), turn: new Vector3(8, 0, 0));
        clay.Part().Ball(band, new Vector3(0, 0.555f, -0.03f), 0.04f);
    }

    private static void Brimmed(Clay clay, Material cloth, Material ribbon, float brim, float crown)
    {
        clay.Part().Disc(cloth, new Vector3(0, 0.36f, -0.03f), brim, 0.022f, 0.02f);
        clay.Limb(cloth, new Vector3(0, 0.36f, -0.03f), new Vector3(0, 0.36f + crown * 0.6f, -0.03f), 0.27f, 0.2f, 0.05f);
        Hollow(clay, cloth, 0.34f);
        clay.Part().Ring(ribbon, new Vector3(0, 0.415f, -0.03f), 0.262f, 0.028f);
    }

    private static void Feathered(Clay clay, Material cloth)
    {
        clay.Part().Ball(cloth, new Vector3(0, 0.38f, -0.03f), new Vector3(0.39f, 0.05f, 0.4f), turn: new Vector3(-6, 0, 0));
        clay.Limb(cloth, new Vector3(0, 0.38f, -0.03f), new Vector3(0, 0.5f, -0.12f), 0.28f, 0.13f, 0.06f);
        Hollow(clay, cloth, 0.33f);
        clay.Part().Chain(Paints.Red, [(new Vector3(0.2f, 0.42f, 0.08f), 0.022f), (new Vector3(0.27f, 0.56f, -0.06f), 0.04f), (new Vector3(0.26f, 0.64f, -0.22f), 0.01f)], 0.02f);
    }

    private static void Pointed(Clay clay, Material cloth, Material ribbon)
    {
        clay.Part().Disc(cloth, new Vector3(0, 0.37f, -0.03f), 0.44f, 0.024f, 0.02f, turn: new Vector3(-3, 0, 0));
        clay.Chain(cloth, [(new Vector3(0, 0.38f, -0.03f), 0.27f), (new Vector3(0.01f, 0.6f, -0.06f), 0.165f), (new Vector3(0.07f, 0.82f, -0.14f), 0.02f)], 0.06f);
        Hollow(clay, cloth, 0.345f);
        clay.Part().Ring(ribbon, new Vector3(0, 0.425f, -0.035f), 0.265f, 0.028f);
    }

    private static void Helmet(Clay clay, Material metal, Material trim, Material plume)
    {
        Dome(clay, metal, 0.27f);
        clay.Carve(() => clay.Ball(metal, new Vector3(0, 0.1f, 0.33f), new Vector3(0.24f, 0.2f, 0.2f)));
        clay.Part().Ring(trim, new Vector3(0, 0.31f, -0.035f), 0.322f, 0.025f);
        clay.Part().Chain(plume, [(new Vector3(0, 0.55f, 0.06f), 0.04f), (new Vector3(0, 0.64f, -0.08f), 0.065f), (new Vector3(0, 0.5f, -0.34f), 0.05f), (new Vector3(0, 0.32f, -0.42f), 0.015f)], 0.04f);
    }

    private static void Horned(Clay clay, Material metal)
    {
        Dome(clay, metal, 0.3f);
        clay.Part().Ring(Paints.Copper, new Vector3(0, 0.33f, -0.035f), 0.322f, 0.028f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Chain(Paints.Bone, [(new Vector3(side * 0.29f, 0.41f, -0.03f), 0.06f), (new Vector3(side * 0.42f, 0.47f, -0.03f), 0.045f), (new Vector3(side * 0.45f, 0.62f, -0.02f), 0.006f)], 0.02f);
        }
    }

    private static void Eared(Clay clay, Material cloth, Material inside)
    {
        Dome(clay, cloth, 0.3f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Limb(cloth, new Vector3(side * 0.19f, 0.46f, -0.02f), new Vector3(side * 0.25f, 0.66f, -0.02f), 0.1f, 0.02f, 0.03f);
            clay.Paint(() => clay.Limb(inside, new Vector3(side * 0.2f, 0.5f, 0.08f), new Vector3(side * 0.24f, 0.62f, 0.05f), 0.06f, 0.015f));
        }
    }

    private static void Winged(Clay clay, Material dye)
    {
        Helmet(clay, Paints.Gold, dye, dye);
        clay.Part().Crystal(Paints.Gem("#8FF0FF"), new Vector3(0, 0.39f, 0.275f), 0.05f, 0.075f, 4, 0.1f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.4f, 0.68f), (0.46f, 0.57f), (0.47f, 0.45f)])
            {
                var (root, tip) = (new Vector3(side * 0.31f, 0.36f, 0), new Vector3(side * x, y, -0.08f));
                clay.Part().Chain(Paints.White, [(root, 0.035f), (Vector3.Lerp(root, tip, 0.65f), 0.056f), (tip, 0.02f)], 0.02f);
            }

            clay.Part().Ball(Paints.Gold, new Vector3(side * 0.315f, 0.25f, 0.02f), new Vector3(0.04f, 0.13f, 0.11f));
        }
    }

    private static void Starred(Clay clay, Material cloth)
    {
        Pointed(clay, cloth, Paints.Silver);
        clay.Part().Crystal(Paints.Gem("#FFE27A"), new Vector3(0, 0.47f, 0.23f), 0.06f, 0.095f, 4, 0.1f);
    }

    private static void DogEared(Clay clay, Material cloth)
    {
        Dome(clay, cloth, 0.3f);
        clay.Part().Ring(Paints.White, new Vector3(0, 0.32f, -0.035f), 0.322f, 0.032f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Chain(Paints.DarkWood, [(new Vector3(side * 0.22f, 0.5f, -0.02f), 0.05f), (new Vector3(side * 0.36f, 0.47f, -0.02f), 0.07f), (new Vector3(side * 0.42f, 0.32f, -0.02f), 0.075f)], 0.03f);
        }
    }

    private static void Lid(Clay clay)
    {
        clay.Part().Ball(Paints.Copper, new Vector3(0, 0.37f, -0.035f), new Vector3(0.37f, 0.17f, 0.37f));
        Hollow(clay, Paints.Copper, 0.37f);
        clay.Part().Ring(Paints.Steel, new Vector3(0, 0.375f, -0.035f), 0.375f, 0.024f);
        clay.Part().Limb(Paints.Black, new Vector3(0, 0.53f, -0.035f), new Vector3(0, 0.61f, -0.035f), 0.03f, 0.06f);
    }

    private static void Nightcap(Clay clay)
    {
        Dome(clay, Paints.Blue, 0.32f);
        clay.Chain(Paints.Blue, [(new Vector3(0.03f, 0.5f, -0.05f), 0.17f), (new Vector3(0.24f, 0.62f, -0.07f), 0.1f), (new Vector3(0.41f, 0.5f, -0.07f), 0.04f)], 0.06f);
        foreach (var height in (ReadOnlySpan<float>)[0.45f, 0.58f])
        {
            clay.Paint(() => clay.Disc(Paints.White, new Vector3(0, height, 0), 0.37f, 0.025f, 0));
        }

        clay.Part().Ring(Paints.White, new Vector3(0, 0.335f, -0.035f), 0.318f, 0.04f);
        clay.Part().Ball(Paints.White, new Vector3(0.44f, 0.42f, -0.07f), 0.07f);
    }

    private static void Crown(Clay clay)
    {
        clay.Part().Disc(Paints.Gold, new Vector3(0, 0.48f, -0.04f), 0.2f, 0.07f, 0.015f);
        clay.Carve(() => clay.Disc(Paints.Gold, new Vector3(0, 0.52f, -0.04f), 0.165f, 0.12f, 0));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            clay.Limb(Paints.Gold, new Vector3(sin * 0.183f, 0.53f, cos * 0.183f - 0.04f), new Vector3(sin * 0.195f, 0.63f, cos * 0.195f - 0.04f), 0.04f, 0.012f);
            clay.Part().Ball(i % 2 == 0 ? Paints.Gem("#FF4E5E") : Paints.Gem("#58C8FF"), new Vector3(sin * 0.2f, 0.48f, cos * 0.2f - 0.04f), 0.03f);
        }
    }

    private static void Flower(Clay clay)
    {
        // From behind, the head is in the way.
        clay.Part().Ball(Material.Hidden, new Vector3(0, 0.24f, -0.03f), new Vector3(0.3f, 0.26f, 0.28f));
        clay.Part();
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            clay.Ball(new Material(Palette.Parse("#FF9CC4")) { Gloss = 0.2f }, new Vector3(0.2f + sin * 0.07f, 0.45f + cos * 0.07f, 0.14f), new Vector3(0.055f, 0.055f, 0.03f));
        }
        clay.Part().Ball(Paints.Gold, new Vector3(0.2f, 0.45f, 0.165f), 0.042f);
    }
}
