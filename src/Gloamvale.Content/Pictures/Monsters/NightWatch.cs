using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A long coat, a lantern, and a nightcap of his own for later.</summary>
internal sealed class NightWatch() : Figure("enemy_55")
{
    private static readonly Material Coat = new(Palette.Parse("#3E5FA8")) { Gloss = 0.1f };
    private static readonly Material Cuff = new(Palette.Parse("#F0C04A")) { Gloss = 0.3f };
    private static readonly Material Boot = new(Palette.Parse("#4A3348")) { Gloss = 0.4f };
    private static readonly Material Skin = new(Palette.Parse("#F2C9A0")) { Gloss = 0.1f };
    private static readonly Material Beard = new(Palette.Parse("#F4F1FA")) { Gloss = 0 };
    private static readonly Material Light = new(Palette.Parse("#FFE08A")) { Glow = 0.9f };
    private static readonly Eyes Eyes = new(0.085f, 0.18f, 0.185f) { Size = 0.036f, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.18f, Shoulder = 0.42f, Neck = 0.46f, ShoulderWidth = 0.18f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () => clay.Part().Ball(Boot, new Vector3(0, -0.12f, 0.03f), new Vector3(0.07f, 0.06f, 0.1f)));
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Coat, new Vector3(0, 0.15f, 0), new Vector3(0, 0.4f, 0), 0.205f, 0.14f);
            clay.Ball(Coat, new Vector3(pose.Sway * 0.02f, 0.1f, -0.02f), new Vector3(0.235f, 0.05f, 0.22f), 0.08f);
            clay.Part().Ring(Boot, new Vector3(0, 0.24f, 0), 0.185f, 0.022f);
            clay.Part().Box(Cuff, new Vector3(0, 0.24f, 0.2f), new Vector3(0.04f, 0.035f, 0.015f), 0.01f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Coat, Vector3.Zero, new Vector3(0, -0.14f, 0), 0.065f, 0.07f);
                clay.Part().Ring(Cuff, new Vector3(0, -0.16f, 0), 0.055f, 0.02f);
                clay.Part().Ball(Skin, new Vector3(0, -0.2f, 0), 0.05f);
                if (!right)
                {
                    ShapeLantern(clay, pose);
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Skin, new Vector3(0, 0.16f, 0), new Vector3(0.2f, 0.185f, 0.185f));
            Eyes.Paint(clay, pose.Face);
            clay.Part().Ball(Skin, new Vector3(0, 0.13f, 0.2f), 0.034f);
            clay.Part().Chain(Beard, [(new Vector3(-0.13f, 0.06f, 0.12f), 0.05f), (new Vector3(0, 0.03f, 0.17f), 0.06f), (new Vector3(0.13f, 0.06f, 0.12f), 0.05f)], 0.05f);
            clay.Limb(Beard, new Vector3(0, 0.02f, 0.15f), new Vector3(pose.Sway * 0.02f, -0.1f, 0.15f), 0.075f, 0.02f, 0.04f);
            clay.In(Matrix4x4.CreateScale(0.68f) * Matrix4x4.CreateTranslation(0, 0.04f, 0), () => Things.Hats.All[10](clay));
        });
    }

    // It hangs down whatever the arm does.
    private static void ShapeLantern(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Arms.Left + pose.Lean, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.21f, 0), () =>
    {
        clay.Part().Limb(Cuff, Vector3.Zero, new Vector3(0, -0.04f, 0), 0.014f, 0.014f);
        clay.Part().Disc(Cuff, new Vector3(0, -0.05f, 0), 0.055f, 0.014f, 0.01f);
        clay.Part().Ball(Light, new Vector3(0, -0.11f, 0), new Vector3(0.05f, 0.06f, 0.05f));
        clay.Part().Disc(Cuff, new Vector3(0, -0.17f, 0), 0.055f, 0.012f, 0.01f);
    });
}
