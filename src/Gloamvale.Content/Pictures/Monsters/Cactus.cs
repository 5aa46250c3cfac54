using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>It delivers thorns. Nobody has ever sent for any.</summary>
internal sealed class Cactus() : Figure("enemy_35")
{
    private static readonly Material Green = new(Palette.Parse("#5FB85A")) { Gloss = 0.3f, Shade = Palette.Parse("#2F7A6A") };
    private static readonly Material Thorn = new(Palette.Parse("#FFF7DA")) { Gloss = 0.2f };
    private static readonly Material Petal = new(Palette.Parse("#FF7FA6")) { Gloss = 0.2f };
    private static readonly Material Bag = new(Palette.Parse("#B5743C")) { Gloss = 0.15f };
    private static readonly Eyes Eyes = new(0.075f, 0.42f, 0.155f) { Size = 0.04f, Iris = new Material(Palette.Parse("#2E7A3A")) { Flat = true }, Blush = new Material(Palette.Parse("#F2A07A")) { Gloss = 0 } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Rolling();

    public override void Shape(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ball(Green, new Vector3(side * 0.085f, 0.035f, 0.04f + pose.Legs.Left * side * 0.0015f), new Vector3(0.065f, 0.04f, 0.085f));
        }

        clay.In(Clay.Turn(new Vector3(pose.Lean * 0.7f, pose.Twist, pose.HeadTilt)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Limb(Green, new Vector3(0, 0.18f, 0), new Vector3(0, 0.48f, 0), 0.155f, 0.15f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                var raised = 0.1f + pose.Open * 0.08f + side * pose.Sway * 0.02f;
                clay.Part().Chain(Green, [(new Vector3(side * 0.12f, 0.3f, 0), 0.055f), (new Vector3(side * 0.27f, 0.3f, 0.02f), 0.06f), (new Vector3(side * 0.29f, 0.34f + raised, 0.03f), 0.05f)], 0.03f);
            }

            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var way = new Vector3(sin, 0.1f, cos);
                if (cos < 0.55f)
                {
                    var root = new Vector3(0, 0.16f + i % 5 * 0.08f, 0);
                    clay.Part().Limb(Thorn, root + way * 0.13f, root + way * 0.21f, 0.014f, 0.003f);
                }
            }

            Eyes.Paint(clay, pose.Face);
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                clay.Part().Ball(Petal, new Vector3(sin * 0.07f, 0.65f, cos * 0.07f), new Vector3(0.05f, 0.03f, 0.05f));
            }

            clay.Part().Ball(Thorn, new Vector3(0, 0.67f, 0), 0.034f);
            clay.Part().Limb(Bag, new Vector3(0.14f, 0.45f, 0.06f), new Vector3(-0.15f, 0.24f, 0.09f), 0.022f, 0.022f);
            clay.Part().Box(Bag, new Vector3(-0.2f, 0.19f, 0.03f), new Vector3(0.05f, 0.07f, 0.09f), 0.02f);
        });
    }
}
