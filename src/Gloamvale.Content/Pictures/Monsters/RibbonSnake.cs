using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A present that unwraps you.</summary>
internal sealed class RibbonSnake() : Figure("enemy_36")
{
    private static readonly Material Skin = new(Palette.Parse("#E05A8A")) { Gloss = 0.5f };
    private static readonly Material Stripe = new(Palette.Parse("#FFE7C2")) { Gloss = 0.2f };
    private static readonly Material Tongue = new(Palette.Parse("#7A2A5A"));
    private static readonly Eyes Eyes = new(0.085f, 0.56f, 0.2f) { Size = 0.04f, Tallness = 1.4f, Iris = new Material(Palette.Parse("#F2C23E")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Crawling();

    public override void Shape(Clay clay, Pose pose)
    {
        for (var i = 0; i < 7; i++)
        {
            // One and a half coils on the ground, the tip to the right.
            var (from, to) = (Coil(i, pose), Coil(i + 1, pose));
            clay.Part().Limb(i % 2 == 0 ? Skin : Stripe, from, to, 0.085f - i * 0.007f, 0.078f - i * 0.007f);
        }

        clay.In(Clay.Turn(new Vector3(pose.Lean, pose.Twist, pose.Sway * 5)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Limb(Stripe, new Vector3(0, 0.1f, -0.02f), new Vector3(0, 0.24f, 0.02f), 0.09f, 0.085f);
            clay.Part().Limb(Skin, new Vector3(0, 0.28f, 0.02f), new Vector3(0, 0.46f, 0.02f), 0.088f, 0.08f);
            clay.Part().Ball(Skin, new Vector3(0, 0.55f, 0.05f), new Vector3(0.165f, 0.12f, 0.17f));
            Eyes.Paint(clay, pose.Face);
            if (pose.Open > 0.4f)
            {
                clay.Carve(() => clay.Ball(Tongue, new Vector3(0, 0.49f, 0.19f), new Vector3(0.11f, 0.04f * pose.Open, 0.1f)));
            }

            clay.Part().Limb(Tongue, new Vector3(0, 0.5f, 0.19f), new Vector3(0, 0.47f, 0.28f + pose.Open * 0.05f), 0.014f, 0.01f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Ball(Stripe, new Vector3(side * 0.12f, 0.72f, -0.01f), new Vector3(0.1f, 0.055f, 0.035f), turn: new Vector3(0, 0, side * 24 + pose.Sway * 8));
            }

            clay.Part().Ball(Skin, new Vector3(0, 0.69f, 0), 0.045f);
        });
    }

    private static Vector3 Coil(int step, Pose pose)
    {
        var (sin, cos) = MathF.SinCos(step * 1.15f + MathF.Sin(pose.Turn * MathF.Tau) * 0.12f);
        return new Vector3(sin * (0.17f + step * 0.018f), 0.075f - step * 0.004f, cos * (0.13f + step * 0.012f) - 0.06f);
    }
}
