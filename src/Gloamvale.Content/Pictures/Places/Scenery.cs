using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Things;

namespace Gloamvale.Content.Pictures.Places;

/// <summary>Trees, houses and other things that stand in the open, each on the origin. One unit is about as high as a child.</summary>
internal static class Scenery
{
    private static readonly Material Leaves = new(Palette.Parse("#5FA86A")) { Gloss = 0, Shade = Palette.Parse("#2F5F68") };
    private static readonly Material Needles = new(Palette.Parse("#3F8A72")) { Gloss = 0, Shade = Palette.Parse("#25496A") };
    private static readonly Material Bark = new(Palette.Parse("#8A6050")) { Gloss = 0 };
    private static readonly Material Stone = new(Palette.Parse("#B4AECB")) { Gloss = 0.05f, Shade = Palette.Parse("#6C6496") };
    private static readonly Material Dark = new(Palette.Parse("#2A2150")) { Gloss = 0 };
    private static readonly Material Light = new(Palette.Parse("#FFD98A")) { Glow = 1 };
    private static readonly Material Portal = new(Palette.Parse("#58B8F4")) { Glow = 1 };
    private static readonly Material Bright = new(Palette.Parse("#A8F0FF")) { Glow = 1 };
    private static readonly Material Brightest = new(Palette.Parse("#F2FEFF")) { Glow = 1 };
    private static readonly Material Plaster = new(Palette.Parse("#FFE8C8")) { Gloss = 0, Shade = Palette.Parse("#B08CA0") };
    private static readonly Material Tiles = new(Palette.Parse("#E0705A")) { Gloss = 0.05f, Shade = Palette.Parse("#8A3E66") };
    private static readonly Material Cloth = new(Palette.Parse("#4F9BE0")) { Gloss = 0.05f };

    public static void RoundTree(Clay clay, float size) => clay.In(Matrix4x4.CreateScale(size), () =>
    {
        clay.Part().Limb(Bark, Vector3.Zero, new Vector3(0, 0.7f, 0), 0.13f, 0.09f);
        clay.Part();
        foreach (var (x, y, z, radius) in (ReadOnlySpan<(float, float, float, float)>)[(0, 1.25f, 0, 0.5f), (-0.36f, 0.95f, 0.1f, 0.36f), (0.36f, 1, 0.05f, 0.38f), (0.05f, 0.9f, 0.34f, 0.34f), (0.12f, 1.6f, -0.05f, 0.33f)])
        {
            clay.Ball(Leaves, new Vector3(x, y, z), radius, 0.1f);
        }
    });

    public static void Pine(Clay clay, float size) => clay.In(Matrix4x4.CreateScale(size), () =>
    {
        clay.Part().Limb(Bark, Vector3.Zero, new Vector3(0, 0.4f, 0), 0.1f, 0.09f);
        foreach (var (y, width) in (ReadOnlySpan<(float, float)>)[(0.45f, 0.5f), (0.9f, 0.4f), (1.3f, 0.29f)])
        {
            clay.Part().Limb(Needles, new Vector3(0, y, 0), new Vector3(0, y + 0.62f, 0), width, 0.03f);
        }
    });

    public static void Bush(Clay clay, float size)
    {
        clay.Part();
        foreach (var (x, z, radius) in (ReadOnlySpan<(float, float, float)>)[(0, 0, 0.24f), (-0.2f, 0.06f, 0.17f), (0.2f, 0.03f, 0.19f)])
        {
            clay.Ball(Leaves, new Vector3(x, radius * 0.55f, z) * size, radius * size, 0.05f);
        }
    }

    public static void Rock(Clay clay, float size) => clay.Part().Box(Stone, new Vector3(0, size * 0.3f, 0), new Vector3(size, size * 0.6f, size * 0.8f), size * 0.35f, turn: new Vector3(6, 30, 8));

    public static void Flowers(Clay clay, string color)
    {
        var petals = new Material(Palette.Parse(color)) { Gloss = 0 };
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(0, 0), (0.16f, 0.1f), (-0.14f, 0.13f), (0.05f, 0.25f)])
        {
            clay.Part().Ball(petals, new Vector3(x, 0.07f, z), new Vector3(0.055f, 0.035f, 0.055f));
        }
    }

    public static void Lantern(Clay clay)
    {
        clay.Part().Limb(Dark, Vector3.Zero, new Vector3(0, 1.05f, 0), 0.05f, 0.035f);
        clay.Part().Box(Light, new Vector3(0, 1.2f, 0), new Vector3(0.1f, 0.13f, 0.1f), 0.03f);
        clay.Part().Disc(Dark, new Vector3(0, 1.34f, 0), 0.15f, 0.02f, 0.015f);
        clay.Limb(Dark, new Vector3(0, 1.35f, 0), new Vector3(0, 1.46f, 0), 0.06f, 0.02f, 0.04f);
    }

    public static void House(Clay clay)
    {
        clay.Part().Box(Plaster, new Vector3(0, 0.55f, 0), new Vector3(0.85f, 0.55f, 0.7f), 0.04f);
        clay.Plate(Plaster, Matrix4x4.CreateTranslation(0, 1.05f, 0), [new(-0.82f, 0), new(0.82f, 0), new(0, 0.74f)], 0.68f, 0.02f);
        clay.Part().Box(Stone, new Vector3(0, 0.07f, 0), new Vector3(0.88f, 0.09f, 0.73f), 0.03f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Rows of tiles, each lying on the one below.
            for (var row = 0; row < 4; row++)
            {
                clay.Part().Box(Tiles, new Vector3(side * (0.12f + row * 0.265f), 1.8f - row * 0.24f, 0), new Vector3(0.21f, 0.045f, 0.84f), 0.035f, turn: new Vector3(0, 0, side * -34));
            }

            clay.Part().Box(Bark, new Vector3(side * 0.83f, 0.6f, 0.68f), new Vector3(0.05f, 0.5f, 0.05f), 0.015f);
        }

        clay.Part().Box(Bark, new Vector3(0, 1.06f, 0.7f), new Vector3(0.84f, 0.04f, 0.03f), 0.015f);
        clay.Part().Box(Paints.Wood, new Vector3(0.32f, 0.4f, 0.72f), new Vector3(0.2f, 0.4f, 0.04f), 0.04f);
        clay.Part().Ball(Paints.Gold, new Vector3(0.21f, 0.4f, 0.77f), 0.03f);
        clay.Part().Ball(Light, new Vector3(0, 1.34f, 0.69f), new Vector3(0.13f, 0.13f, 0.04f));
        clay.At(new Vector3(-0.36f, 0.6f, 0.7f), () => Window(clay));
        clay.In(Clay.Turn(new Vector3(0, -90, 0)) * Matrix4x4.CreateTranslation(-0.85f, 0.56f, 0), () => Window(clay));
        clay.Part().Box(Stone, new Vector3(0.42f, 1.75f, -0.2f), new Vector3(0.14f, 0.4f, 0.14f), 0.03f);
        clay.Part().Box(Stone, new Vector3(0.42f, 2.15f, -0.2f), new Vector3(0.18f, 0.045f, 0.18f), 0.02f);
    }

    /// <summary>The way down into the dungeon.</summary>
    public static void Gate(Clay clay)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            for (var i = 0; i < 4; i++)
            {
                clay.Part().Box(Stone, new Vector3(side * 0.72f, 0.2f + i * 0.4f, 0), new Vector3(0.26f, 0.19f, 0.3f), 0.05f, turn: new Vector3(0, i * 4 - 6, 0));
            }
        }

        for (var i = -2; i <= 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.6f);
            clay.Part().Box(Stone, new Vector3(sin * 0.78f, 1.45f + cos * 0.6f, 0), new Vector3(0.25f, 0.23f, 0.31f), 0.05f, turn: new Vector3(0, 0, i * -34));
        }
        clay.Part().Crystal(Portal, new Vector3(0, 2.08f, 0.3f), 0.12f, 0.2f, 4, 0.1f);
        clay.Part().Box(Dark, new Vector3(0, 0.85f, -0.12f), new Vector3(0.6f, 0.95f, 0.05f), 0.03f);
        clay.Part().Ball(Portal, new Vector3(0, 0.8f, -0.04f), new Vector3(0.42f, 0.7f, 0.06f));
        clay.Paint(() =>
        {
            clay.Ball(Bright, new Vector3(0.02f, 0.78f, 0), new Vector3(0.3f, 0.52f, 0.2f));
            clay.Ball(Brightest, new Vector3(-0.02f, 0.74f, 0), new Vector3(0.16f, 0.3f, 0.2f));
        });
        for (var i = 0; i < 3; i++)
        {
            clay.Part().Box(Stone, new Vector3(0, 0.04f + (2 - i) * 0.07f, 0.4f + i * 0.2f), new Vector3(0.62f + i * 0.08f, 0.05f + (2 - i) * 0.04f, 0.12f), 0.03f);
        }
    }

    /// <summary>A stone that keeps the names of the best.</summary>
    public static void Monument(Clay clay)
    {
        clay.Part().Box(Stone, new Vector3(0, 0.1f, 0), new Vector3(0.55f, 0.1f, 0.4f), 0.04f);
        clay.Part().Box(Stone, new Vector3(0, 0.75f, 0), new Vector3(0.38f, 0.6f, 0.13f), 0.09f);
        clay.Paint(() =>
        {
            foreach (var y in (ReadOnlySpan<float>)[0.45f, 0.62f, 0.79f])
            {
                clay.Box(Dark, new Vector3(0, y, 0.14f), new Vector3(0.24f, 0.022f, 0.05f), 0);
            }
        });
        clay.Part().Ball(Paints.Gold, new Vector3(0, 1.1f, 0.13f), new Vector3(0.13f, 0.13f, 0.05f));
    }

    public static void Tuft(Clay clay)
    {
        clay.Part();
        foreach (var lean in (ReadOnlySpan<float>)[-0.07f, 0, 0.07f])
        {
            clay.Limb(Leaves, new Vector3(lean / 2, 0, 0), new Vector3(lean * 1.3f, 0.13f - MathF.Abs(lean) / 2, 0), 0.025f, 0.008f);
        }
    }

    /// <summary>Two rows of cabbages and one of pumpkins.</summary>
    public static void Garden(Clay clay)
    {
        var pumpkin = new Material(Palette.Parse("#F59A3C")) { Gloss = 0.15f };
        for (var row = -1; row <= 1; row++)
        {
            clay.Part().Limb(Bark, new Vector3(-0.45f, -0.07f, row * 0.32f), new Vector3(0.45f, -0.07f, row * 0.32f), 0.16f, 0.16f);
            for (var i = -1; i <= 1; i++)
            {
                var place = new Vector3(i * 0.36f, 0.14f, row * 0.32f);
                clay.Part().Ball(row == 1 ? pumpkin : Leaves, place, new Vector3(0.125f, 0.1f, 0.125f));
                clay.Part().Ball(Needles, place + new Vector3(0, 0.1f, 0), 0.03f);
            }
        }
    }

    public static void Pond(Clay clay)
    {
        var water = new Material(Palette.Parse("#6CB4E8")) { Gloss = 0, Glow = 0.3f };
        clay.Part().Disc(water, Vector3.Zero, 0.55f, 0.012f, 0.01f);
        clay.Part().Disc(Leaves, new Vector3(0.18f, 0.02f, 0.14f), 0.12f, 0.01f, 0.008f);
        clay.Part().Ball(Plaster, new Vector3(0.18f, 0.06f, 0.14f), 0.045f);
        for (var i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 15);
            clay.Part().Ball(Stone, new Vector3(cos * 0.58f, 0.02f, sin * 0.58f), new Vector3(0.12f, 0.07f, 0.11f) * (0.9f + i * 7 % 4 * 0.1f));
        }
    }

    public static void Signpost(Clay clay)
    {
        clay.Part().Limb(Bark, Vector3.Zero, new Vector3(0, 1, 0), 0.06f, 0.05f);
        clay.Part().Plate(Paints.Wood, Matrix4x4.CreateTranslation(0, 0.8f, 0), [new(-0.3f, -0.12f), new(0.22f, -0.12f), new(0.38f, 0), new(0.22f, 0.12f), new(-0.3f, 0.12f)], 0.07f, 0.01f);
    }

    /// <summary>The planks from which the balloon leaves.</summary>
    public static void Mooring(Clay clay)
    {
        for (var i = -2; i <= 2; i++)
        {
            clay.Part().Box(Paints.Wood, new Vector3(i * 0.19f, 0.03f, 0), new Vector3(0.09f, 0.035f, 0.46f), 0.02f);
        }
    }

    public static void Balloon(Clay clay)
    {
        clay.Part().Box(Paints.Wood, new Vector3(0, 0.28f, 0), new Vector3(0.34f, 0.24f, 0.34f), 0.05f);
        clay.Part().Ring(Paints.Leather, new Vector3(0, 0.5f, 0), 0.33f, 0.05f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.28f, 0.28f), (0.28f, 0.28f), (-0.28f, -0.28f), (0.28f, -0.28f)])
        {
            clay.Part().Limb(Bark, new Vector3(x, 0.5f, z), new Vector3(x * 1.3f, 1.3f, z * 1.3f), 0.015f, 0.015f);
        }

        clay.Part().Ball(Tiles, new Vector3(0, 1.95f, 0), new Vector3(0.8f, 0.85f, 0.8f));
        clay.Limb(Tiles, new Vector3(0, 1.6f, 0), new Vector3(0, 1.22f, 0), 0.5f, 0.2f, 0.2f);
        clay.Paint(() =>
        {
            foreach (var turn in (ReadOnlySpan<float>)[0, 60, 120])
            {
                clay.Box(Plaster, new Vector3(0, 1.9f, 0), new Vector3(1.2f, 1.2f, 0.12f), 0, turn: new Vector3(0, turn, 0));
            }
        });
    }

    /// <summary>A stall with an awning, and what it keeps for the traveller.</summary>
    public static void Stall(Clay clay)
    {
        clay.Part().Box(Paints.Wood, new Vector3(0, 0.25f, 0.1f), new Vector3(0.75f, 0.25f, 0.3f), 0.04f);
        foreach (var x in (ReadOnlySpan<float>)[-0.7f, 0.7f])
        {
            clay.Part().Limb(Bark, new Vector3(x, 0, 0.35f), new Vector3(x, 1.15f, 0.35f), 0.045f, 0.045f);
        }

        for (var i = 0; i < 7; i++)
        {
            clay.Part().Limb(i % 2 == 0 ? Cloth : Plaster, new Vector3(-0.72f + i * 0.24f, 1.5f, -0.3f), new Vector3(-0.72f + i * 0.24f, 1.15f, 0.5f), 0.12f, 0.125f);
        }

        clay.Part().Ball(Paints.Red, new Vector3(-0.45f, 0.6f, 0.15f), 0.12f);
        clay.Part().Ball(Paints.Gold, new Vector3(-0.15f, 0.6f, 0.15f), 0.12f);
        clay.Part().Ball(Paints.Green, new Vector3(0.15f, 0.6f, 0.15f), 0.12f);
        clay.In(Matrix4x4.CreateScale(1.4f) * Matrix4x4.CreateTranslation(1.25f, 0, 0.3f), () =>
        {
            Chest.Bottom(clay);
            Chest.Lid(clay, 0);
        });
    }

    public static void Fence(Clay clay, Vector3 from, Vector3 to)
    {
        var posts = (int)MathF.Max(1, (to - from).Length() / 0.55f);
        for (var i = 0; i <= posts; i++)
        {
            var foot = Vector3.Lerp(from, to, (float)i / posts);
            clay.Part().Limb(Paints.Wood, foot, foot + new Vector3(0, 0.42f, 0), 0.055f, 0.045f);
        }
        foreach (var high in (ReadOnlySpan<float>)[0.17f, 0.32f])
        {
            clay.Part().Limb(Paints.Wood, from + new Vector3(0, high, 0), to + new Vector3(0, high, 0), 0.032f, 0.032f);
        }
    }

    private static void Window(Clay clay)
    {
        clay.Part().Box(Light, Vector3.Zero, new Vector3(0.19f, 0.18f, 0.025f), 0.02f);
        clay.Box(Bark, Vector3.Zero, new Vector3(0.19f, 0.016f, 0.035f), 0.005f);
        clay.Box(Bark, Vector3.Zero, new Vector3(0.016f, 0.18f, 0.035f), 0.005f);
        clay.Part().Box(Bark, new Vector3(0, -0.21f, 0.03f), new Vector3(0.24f, 0.03f, 0.06f), 0.015f);
    }
}
