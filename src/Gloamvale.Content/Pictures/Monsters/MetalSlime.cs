using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Living quicksilver: a low pool with a shy head and droplets that never quite belong to it.</summary>
internal sealed class MetalSlime() : Figure("enemy_11")
{
    private static readonly Material Quicksilver = new(Palette.Parse("#BFD0F0")) { Metal = 0.75f, Gloss = 1, Shade = Palette.Parse("#4C5590") };
    private static readonly Eyes Eyes = new(0.075f, 0.17f, 0.175f) { Size = 0.034f, Iris = new Material(Palette.Parse("#5C6CB8")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose)
    {
        clay.Part().Ball(Quicksilver, new Vector3(0, 0.15f, 0), new Vector3(0.2f, 0.15f, 0.19f));
        clay.Ball(Quicksilver, new Vector3(0, 0.04f, 0), new Vector3(0.36f, 0.055f, 0.34f), 0.09f);
        clay.Chain(Quicksilver, [(new Vector3(0, 0.27f, -0.02f), 0.05f), (new Vector3(pose.Sway * 0.04f, 0.39f, -0.06f), 0.026f), (new Vector3(pose.Sway * 0.08f, 0.44f, 0.01f), 0.04f)], 0.05f);
        Eyes.Paint(clay, pose.Face);
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-0.38f, 0.1f, 0.055f), (0.37f, 0.16f, 0.045f), (0.3f, -0.3f, 0.06f), (-0.26f, -0.32f, 0.04f)])
        {
            clay.Part().Ball(Quicksilver, new Vector3(x, size * 0.8f, z), size);
        }
    }
}
