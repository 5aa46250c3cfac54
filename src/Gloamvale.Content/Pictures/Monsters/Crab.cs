using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>It walks sideways into every quarrel, one claw larger than its temper.</summary>
internal sealed class Crab() : Figure("enemy_17")
{
    private static readonly Material Shell = new(Palette.Parse("#F07C5A")) { Gloss = 0.55f };
    private static readonly Material Belly = new(Palette.Parse("#FFE3BE")) { Gloss = 0.1f };
    private static readonly Material Barnacle = new(Palette.Parse("#8FB7C9")) { Gloss = 0.1f };
    private static readonly Eyes Eyes = new(0.085f, 0.44f, 0.135f) { Size = 0.036f, Iris = new Material(Palette.Parse("#3A7AA8")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Crawling();

    public override void Shape(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            for (var i = 0; i < 3; i++)
            {
                var lift = MathF.Max(0, MathF.Sin((pose.Turn + i / 3f + (side > 0 ? 0.5f : 0)) * MathF.Tau)) * 0.05f;
                var z = 0.08f - i * 0.12f;
                clay.Part().Chain(Shell, [(new Vector3(side * 0.2f, 0.17f, z), 0.035f), (new Vector3(side * 0.35f, 0.2f + lift, z - 0.02f), 0.028f), (new Vector3(side * 0.42f, 0.03f + lift, z - 0.03f), 0.012f)], 0.01f);
            }
        }

        clay.In(Clay.Turn(new Vector3(pose.Lean, pose.Twist, pose.Sway * 4)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Ball(Shell, new Vector3(0, 0.21f, 0), new Vector3(0.3f, 0.15f, 0.22f));
            clay.Paint(() => clay.Ball(Belly, new Vector3(0, 0.13f, 0.18f), new Vector3(0.2f, 0.06f, 0.12f)));
            clay.Part().Ball(Barnacle, new Vector3(-0.13f, 0.33f, -0.03f), new Vector3(0.06f, 0.045f, 0.06f));
            clay.Part().Ball(Barnacle, new Vector3(-0.05f, 0.345f, -0.09f), new Vector3(0.04f, 0.035f, 0.04f));
            clay.Part();
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Limb(Shell, new Vector3(side * 0.08f, 0.31f, 0.08f), new Vector3(side * 0.085f, 0.42f, 0.08f), 0.025f, 0.022f);
                clay.Ball(Belly, new Vector3(side * 0.085f, 0.44f, 0.08f), new Vector3(0.07f, 0.075f, 0.06f));
            }

            Eyes.Paint(clay, pose.Face);
            ShapeClaw(clay, pose, -1, 1.45f);
            ShapeClaw(clay, pose, 1, 0.85f);
        });
    }

    private static void ShapeClaw(Clay clay, Pose pose, float side, float size) => clay.In(
        Matrix4x4.CreateScale(size) * Clay.Turn(new Vector3(-20 - pose.Open * 35, side * 20, 0)) * Matrix4x4.CreateTranslation(side * 0.27f, 0.2f, 0.13f), () =>
        {
            clay.Part().Limb(Shell, Vector3.Zero, new Vector3(side * 0.05f, 0.03f, 0.1f), 0.035f, 0.045f);
            clay.Part().Limb(Shell, new Vector3(side * 0.06f, 0.07f, 0.13f), new Vector3(side * 0.02f, 0.17f + pose.Open * 0.03f, 0.18f), 0.065f, 0.02f);
            clay.Part().Limb(Shell, new Vector3(side * 0.08f, 0.05f, 0.15f), new Vector3(side * 0.1f, 0.14f - pose.Open * 0.05f, 0.22f), 0.05f, 0.014f);
        });
}
