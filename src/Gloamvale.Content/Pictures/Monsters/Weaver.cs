using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>It knits you a scarf, and then the rest of you as well.</summary>
internal sealed class Weaver() : Figure("enemy_46")
{
    private static readonly Material Fuzz = new(Palette.Parse("#6A4C9C")) { Gloss = 0.05f };
    private static readonly Material Stripe = new(Palette.Parse("#F2A0C8")) { Gloss = 0.1f };
    private static readonly Material Leg = new(Palette.Parse("#3E2C66")) { Gloss = 0.4f };
    private static readonly Material Yarn = new(Palette.Parse("#FFF4E2")) { Gloss = 0 };
    private static readonly Eyes Eyes = new(0.08f, 0.25f, 0.27f) { Size = 0.042f, Iris = new Material(Palette.Parse("#E0507A")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Crawling();

    public override void Shape(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            for (var i = 0; i < 4; i++)
            {
                var (swing, lift) = MathF.SinCos((pose.Turn + i * 0.25f + (side > 0 ? 0.5f : 0)) * MathF.Tau);
                var foot = new Vector3(side * (0.44f - MathF.Abs(i - 1.5f) * 0.04f), MathF.Max(0, lift) * 0.06f + 0.01f, 0.22f - i * 0.16f + swing * 0.04f);
                clay.Part().Chain(Leg, [(new Vector3(side * 0.1f, 0.2f, 0.1f - i * 0.06f), 0.026f), (new Vector3(side * 0.3f, 0.38f, foot.Z * 0.8f), 0.022f), (foot, 0.01f)], 0.01f);
            }
        }

        clay.In(Clay.Turn(new Vector3(pose.Lean, pose.Twist, 0)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Ball(Fuzz, new Vector3(0, 0.3f, -0.2f), new Vector3(0.21f, 0.19f, 0.22f));
            clay.Paint(() =>
            {
                clay.Ring(Stripe, new Vector3(0, 0.3f, -0.2f), 0.2f, 0.035f, turn: new Vector3(70, 0, 0));
                clay.Ring(Stripe, new Vector3(0, 0.34f, -0.29f), 0.15f, 0.03f, turn: new Vector3(70, 0, 0));
            });
            clay.Part().Ball(Fuzz, new Vector3(0, 0.23f, 0.12f), new Vector3(0.17f, 0.145f, 0.15f));
            Eyes.Paint(clay, pose.Face);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Limb(Yarn, new Vector3(side * 0.045f, 0.14f, 0.24f), new Vector3(side * 0.03f, 0.06f, 0.27f), 0.024f, 0.005f);
                clay.Part().Limb(Yarn, new Vector3(side * 0.12f, 0.36f, -0.1f), new Vector3(-side * 0.14f, 0.62f, -0.16f), 0.012f, 0.008f);
            }

            clay.Part().Ball(Yarn, new Vector3(0, 0.5f, -0.16f), 0.085f);
        });
    }
}
