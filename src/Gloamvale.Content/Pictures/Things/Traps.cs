using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>Traps: a plate in the floor, and on it what will happen to whoever steps there.</summary>
internal static class Traps
{
    private const int Moments = 8;

    public static readonly View View = new(AnimatedSprite.UsualPixelsPerUnit * FigureSheet.UnitsPerCell, 55);

    /// <summary>Shapes by picture name; the number runs from 0 to 1 through one round of the trap's own movement.</summary>
    public static readonly Dictionary<string, Action<Clay, float>> All = new()
    {
        ["spike"] = Spikes,
        ["pit"] = Pit,
        ["mine"] = Mine,
        ["alerm"] = Alarm,
        ["sleep"] = (clay, phase) => Vent(clay, phase, "#A98BEA", "#7C5CC8"),
        ["mold"] = (clay, phase) => Vent(clay, phase, "#A6D05A", "#5E8C3E"),
        ["rust"] = (clay, phase) => Vent(clay, phase, "#F0904E", "#A8502E"),
        ["hunger"] = Hunger,
        ["blindness"] = Eye,
        ["shadowbind"] = Nail,
        ["arrow"] = Arrow,
        ["warp"] = (clay, phase) => Rings(clay, phase, "#6FE0FF"),
        ["summon"] = (clay, phase) => Rings(clay, phase, "#FF6FA8"),
        ["trip"] = Trip,
        ["equipment"] = Hand,
        ["curse"] = Skull,
    };

    // Spikes and the pit rest until they spring; the others are always at work.
    private static bool Springs(string name) => name is "spike" or "pit";

    public static AnimatedSprite Animate(string name)
    {
        var sprite = new AnimatedSprite();
        if (Springs(name))
        {
            var pictures = Enumerable.Range(0, 5).Select(i => Draw(name, i / 4f)).ToList();
            sprite.Clip("on", 60).Flip([pictures[2], pictures[4], pictures[4], pictures[4]], 2);
            sprite.Clip("off", 16).Flip([pictures[3], pictures[2], pictures[1], pictures[0]], 3);
        }
        else
        {
            var pictures = Enumerable.Range(0, Moments).Select(i => Draw(name, (float)i / Moments)).ToList();
            sprite.Clip("on", Moments * 8).Flip(pictures, 8);
            sprite.Clip("off", 16).Flip([pictures[0]], 16);
        }
        return sprite;
    }

    public static Picture Draw(string name, float phase)
    {
        var clay = new Clay();
        All[name](clay, phase);
        return Painter.Paint(clay, View);
    }

    private static void Plate(Clay clay, string color, string rim = "#6D6788")
    {
        clay.Part().Disc(new Material(Palette.Parse(rim)) { Gloss = 0.1f }, new Vector3(0, 0.015f, 0), 0.4f, 0.025f, 0.02f);
        clay.Part().Disc(new Material(Palette.Parse(color)) { Gloss = 0.15f }, new Vector3(0, 0.04f, 0), 0.32f, 0.025f, 0.02f);
    }

    private static void Spikes(Clay clay, float length)
    {
        clay.Part().Box(Paints.Iron, new Vector3(0, 0.015f, 0), new Vector3(0.38f, 0.025f, 0.38f), 0.02f);
        foreach (var x in (ReadOnlySpan<float>)[-0.22f, 0, 0.22f])
        {
            foreach (var z in (ReadOnlySpan<float>)[-0.22f, 0, 0.22f])
            {
                clay.Part().Disc(Paints.Black, new Vector3(x, 0.035f, z), 0.07f, 0.012f, 0.008f);
                if (length > 0)
                {
                    clay.Part().Limb(Paints.Steel, new Vector3(x, 0.02f, z), new Vector3(x, 0.06f + 0.34f * length, z), 0.05f, 0.006f);
                }
            }
        }
    }

    private static void Pit(Clay clay, float open)
    {
        var hole = new Material(Palette.Parse("#1B1530")) { Flat = true };
        clay.Part().Disc(Paints.DarkWood, new Vector3(0, 0.01f, 0), 0.42f, 0.022f, 0.02f);
        clay.Part().Disc(hole, new Vector3(0, 0.03f, 0), 0.36f, 0.01f, 0);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Two flaps of boards that fall away to the sides.
            foreach (var z in (ReadOnlySpan<float>)[-0.2f, -0.07f, 0.07f, 0.2f])
            {
                if (open < 1)
                {
                    clay.Part().Box(Paints.Wood, new Vector3(side * (0.17f + 0.13f * open), 0.05f, z), new Vector3(0.16f * (1 - open) + 0.01f, 0.015f, 0.06f), 0.01f);
                }
            }
        }
    }

    private static void Mine(Clay clay, float phase)
    {
        Plate(clay, "#565072");
        clay.Part().Ball(Paints.Black, new Vector3(0, 0.08f, 0), new Vector3(0.22f, 0.14f, 0.22f));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            clay.Limb(Paints.Black, new Vector3(sin * 0.16f, 0.08f, cos * 0.16f), new Vector3(sin * 0.28f, 0.09f, cos * 0.28f), 0.035f, 0.02f, 0.02f);
        }
        var glow = 0.5f + 0.5f * MathF.Cos(phase * MathF.Tau);
        clay.Part().Ball(new Material(Vector3.Lerp(Palette.Parse("#7A1E34"), Palette.Parse("#FF4A50"), glow)) { Glow = glow, Gloss = 0.9f }, new Vector3(0, 0.22f, 0), 0.065f);
    }

    private static void Alarm(Clay clay, float phase)
    {
        Plate(clay, "#B64A52");
        clay.In(Matrix4x4.CreateRotationZ(0.22f * MathF.Sin(phase * MathF.Tau)) * Matrix4x4.CreateTranslation(0, 0.05f, 0.05f), () =>
        {
            clay.Part().Limb(Paints.Gold, new Vector3(0, 0.05f, 0), new Vector3(0, 0.2f, 0), 0.16f, 0.09f);
            clay.Disc(Paints.Gold, new Vector3(0, 0.03f, 0), 0.2f, 0.025f, 0.02f, 0.05f);
            clay.Part().Ball(Paints.Red, new Vector3(0, 0.32f, 0), 0.04f);
        });
    }

    private static void Vent(Clay clay, float phase, string cloud, string plate)
    {
        Plate(clay, plate);
        foreach (var x in (ReadOnlySpan<float>)[-0.14f, 0, 0.14f])
        {
            clay.Part().Box(Paints.Black, new Vector3(x, 0.065f, 0), new Vector3(0.03f, 0.006f, 0.16f), 0.005f);
        }

        var smoke = new Material(Palette.Parse(cloud)) { Gloss = 0.1f };
        clay.Part();
        for (var i = 0; i < 3; i++)
        {
            var age = (phase + i / 3f) % 1;
            var size = 0.11f * MathF.Sin(age * MathF.PI);
            if (size > 0.01f)
            {
                clay.Ball(smoke, new Vector3((i - 1) * 0.13f + 0.03f * MathF.Sin(age * 9), 0.08f + age * 0.28f, 0), size, 0.04f);
            }
        }
    }

    private static void Hunger(Clay clay, float phase)
    {
        Plate(clay, "#8A5AA0");
        // A mouth that never has enough.
        var open = 0.06f + 0.05f * (0.5f + 0.5f * MathF.Sin(phase * MathF.Tau));
        clay.Part().Ball(Paints.Red, new Vector3(0, 0.07f, 0), new Vector3(0.23f, 0.05f, 0.1f + open));
        clay.Part().Ball(Paints.Black, new Vector3(0, 0.1f, 0), new Vector3(0.18f, 0.04f, 0.045f + open));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (var x in (ReadOnlySpan<float>)[-0.1f, 0, 0.1f])
            {
                clay.Part().Limb(Paints.Bone, new Vector3(x, 0.12f, side * (0.05f + open)), new Vector3(x, 0.13f, side * open * 0.5f), 0.035f, 0.008f);
            }
        }
    }

    private static void Eye(Clay clay, float phase)
    {
        Plate(clay, "#3E3A66");
        clay.Part().Ball(Paints.White, new Vector3(0, 0.07f, 0), new Vector3(0.25f, 0.05f, 0.13f));
        var look = 0.07f * MathF.Sin(phase * MathF.Tau);
        clay.Paint(() =>
        {
            clay.Ball(Paints.Violet, new Vector3(look, 0.12f, 0), new Vector3(0.095f, 0.1f, 0.11f));
            clay.Ball(Paints.Black, new Vector3(look, 0.12f, 0), new Vector3(0.045f, 0.1f, 0.07f));
        });
        clay.Part().Limb(Paints.Black, new Vector3(-0.2f, 0.1f, 0.16f), new Vector3(0.2f, 0.1f, -0.16f), 0.03f, 0.03f);
    }

    private static void Nail(Clay clay, float phase)
    {
        var shadow = new Material(Palette.Parse("#2C2248")) { Flat = true };
        var breath = 1 + 0.05f * MathF.Sin(phase * MathF.Tau);
        clay.Part().Ball(shadow, new Vector3(0, 0, 0.12f), new Vector3(0.2f * breath, 0.012f, 0.17f));
        clay.Ball(shadow, new Vector3(0, 0, -0.1f), new Vector3(0.15f * breath, 0.012f, 0.13f), 0.06f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Limb(shadow, new Vector3(side * 0.1f, 0, 0.1f), new Vector3(side * 0.34f, 0, 0.02f * side), 0.05f, 0.035f, 0.05f);
        }

        clay.Part().Limb(Paints.Steel, new Vector3(0, 0, 0.06f), new Vector3(0.08f, 0.36f, 0.02f), 0.03f, 0.045f);
        clay.Part().Disc(Paints.Steel, new Vector3(0.085f, 0.39f, 0.02f), 0.1f, 0.025f, 0.02f, turn: new Vector3(0, 0, -12));
    }

    private static void Arrow(Clay clay, float phase)
    {
        Plate(clay, "#7C93B8");
        clay.In(Matrix4x4.CreateScale(0.95f) * Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateRotationY(0.8f)
            * Matrix4x4.CreateTranslation(0, 0.11f + 0.02f * MathF.Sin(phase * MathF.Tau), 0), () => Weapons.Arrows[0](clay));
    }

    private static void Rings(Clay clay, float phase, string color)
    {
        Plate(clay, "#4A4478");
        var light = new Material(Palette.Parse(color)) { Glow = 0.8f };
        for (var i = 0; i < 2; i++)
        {
            var age = (phase + i / 2f) % 1;
            clay.Part().Ring(light, new Vector3(0, 0.07f + age * 0.22f, 0), 0.28f - age * 0.2f, 0.026f * (1 - age * 0.6f));
        }
        clay.Part().Ball(light, new Vector3(0, 0.09f, 0), 0.05f);
    }

    private static void Trip(Clay clay, float phase)
    {
        clay.Part().Ball(new Material(Palette.Parse("#A9A2C0")) { Gloss = 0.2f }, new Vector3(0, 0.06f, 0), new Vector3(0.24f, 0.14f, 0.17f));
        clay.Ball(new Material(Palette.Parse("#8F88AB")) { Gloss = 0.2f }, new Vector3(0.17f, 0.04f, 0.08f), new Vector3(0.13f, 0.09f, 0.11f), 0.02f);
        clay.Part().Ball(Paints.Green, new Vector3(-0.2f, 0.03f, 0.12f), new Vector3(0.09f, 0.05f + 0.004f * MathF.Sin(phase * MathF.Tau), 0.07f));
    }

    private static void Hand(Clay clay, float phase)
    {
        Plate(clay, "#C08A3E");
        var grip = 0.05f * MathF.Sin(phase * MathF.Tau);
        clay.Part().Ball(Paints.Bone, new Vector3(0, 0.1f, 0.06f), new Vector3(0.12f, 0.06f, 0.11f));
        for (var i = 0; i < 4; i++)
        {
            clay.Chain(Paints.Bone, [(new Vector3(-0.09f + i * 0.06f, 0.1f, -0.02f), 0.032f), (new Vector3(-0.12f + i * 0.08f, 0.2f, -0.12f), 0.028f), (new Vector3(-0.11f + i * 0.075f, 0.24f - grip, 0.0f), 0.02f)], 0.01f);
        }

        clay.Limb(Paints.Bone, new Vector3(0.1f, 0.1f, 0.06f), new Vector3(0.2f, 0.17f, 0), 0.035f, 0.024f, 0.01f);
    }

    private static void Skull(Clay clay, float phase)
    {
        Plate(clay, "#5A3A74");
        clay.Part().Ball(Paints.Bone, new Vector3(0, 0.15f, -0.03f), new Vector3(0.16f, 0.14f, 0.15f));
        clay.Box(Paints.Bone, new Vector3(0, 0.08f, 0.1f), new Vector3(0.08f, 0.05f, 0.06f), 0.03f, 0.04f);
        var ember = new Material(Vector3.Lerp(Palette.Parse("#7A2A8E"), Palette.Parse("#FF6BE0"), 0.5f + 0.5f * MathF.Cos(phase * MathF.Tau))) { Flat = true };
        clay.Paint(() =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Ball(Paints.Black, new Vector3(side * 0.065f, 0.17f, 0.1f), new Vector3(0.046f, 0.055f, 0.08f));
                clay.Ball(ember, new Vector3(side * 0.065f, 0.165f, 0.1f), new Vector3(0.022f, 0.028f, 0.08f));
            }
        });
    }
}
