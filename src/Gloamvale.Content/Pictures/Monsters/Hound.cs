using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A lean hunter of the dusk, always a little in front of its own tail.</summary>
internal sealed class Hound() : Figure("enemy_12")
{
    private static readonly Material Coat = new(Palette.Parse("#6A7FB5")) { Gloss = 0.08f };
    private static readonly Material Ruff = new(Palette.Parse("#E8EDFA")) { Gloss = 0.05f };
    private static readonly Material Nose = new(Palette.Parse("#2C2140")) { Gloss = 0.8f };
    private static readonly FourLegs Legs = new(0.11f, 0.16f, -0.19f, 0.25f);
    private static readonly Eyes Eyes = new(0.085f, 0.11f, 0.17f) { Size = 0.036f, Tallness = 1.35f, Iris = new Material(Palette.Parse("#FFC23E")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Crawling();

    public override void Shape(Clay clay, Pose pose)
    {
        Legs.Shape(clay, pose, Coat, Ruff);
        clay.In(Clay.Turn(new Vector3(pose.Lean, pose.Twist, 0)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Limb(Coat, new Vector3(0, 0.28f, -0.17f), new Vector3(0, 0.32f, 0.14f), 0.125f, 0.15f);
            clay.Chain(Coat, [(new Vector3(0, 0.32f, -0.26f), 0.05f), (new Vector3(pose.Sway * 0.07f, 0.42f, -0.38f), 0.08f), (new Vector3(pose.Sway * 0.12f, 0.58f, -0.42f), 0.012f)], 0.04f);
            clay.Part().Ball(Ruff, new Vector3(0, 0.33f, 0.2f), new Vector3(0.17f, 0.15f, 0.12f));
            clay.In(Clay.Turn(new Vector3(pose.Nod - 8 - pose.Lean * 0.5f, 0, pose.Sway * 3)) * Matrix4x4.CreateTranslation(0, 0.38f, 0.24f), () => ShapeHead(clay, pose));
        });
    }

    private static void ShapeHead(Clay clay, Pose pose)
    {
        clay.Part().Ball(Coat, new Vector3(0, 0.12f, 0), new Vector3(0.19f, 0.165f, 0.175f));
        clay.Limb(Ruff, new Vector3(0, 0.06f, 0.12f), new Vector3(0, 0.04f, 0.24f), 0.08f, 0.05f, 0.04f);
        if (pose.Open > 0.3f)
        {
            clay.Carve(() => clay.Box(new Material(Palette.Parse("#B03A5A")), new Vector3(0, 0.0f, 0.28f), new Vector3(0.1f, 0.018f * pose.Open, 0.12f), 0.01f));
        }

        Eyes.Paint(clay, pose.Face);
        clay.Part().Ball(Nose, new Vector3(0, 0.075f, 0.285f), new Vector3(0.034f, 0.026f, 0.026f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Limb(Coat, new Vector3(side * 0.1f, 0.23f, -0.03f), new Vector3(side * 0.16f, 0.42f, -0.08f), 0.07f, 0.008f);
        }
    }
}
