using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Ears wider than the shoulders, and a club to match.</summary>
internal sealed class Goblin() : Figure("enemy_04")
{
    private static readonly Material Skin = new(Palette.Parse("#9CCB55")) { Gloss = 0.15f };
    private static readonly Material Hide = new(Palette.Parse("#A5683C")) { Gloss = 0.05f };
    private static readonly Material Club = new(Palette.Parse("#8E5B3C")) { Gloss = 0.15f };
    private static readonly Material Tooth = new(Palette.Parse("#FFF6DF"));
    private static readonly Eyes Eyes = new(0.1f, 0.15f, 0.235f) { Size = 0.044f, Tallness = 1.3f, Iris = new Material(Palette.Parse("#F0A429")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.TwoLegged(), CreatureMotions.Eat()];

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.18f, Shoulder = 0.4f, Neck = 0.42f, ShoulderWidth = 0.18f, HipWidth = 0.1f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () => clay.Part().Ball(Skin, new Vector3(0, -0.12f, 0.03f), new Vector3(0.08f, 0.065f, 0.12f)));
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Ball(Skin, new Vector3(0, 0.29f, 0), new Vector3(0.19f, 0.17f, 0.16f));
            clay.Part().Limb(Hide, new Vector3(0, 0.2f, 0), new Vector3(0, 0.25f, 0), 0.19f, 0.17f);
            clay.Part().Limb(Hide, new Vector3(-0.14f, 0.42f, 0.02f), new Vector3(0.13f, 0.25f, 0.13f), 0.04f, 0.045f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Skin, Vector3.Zero, new Vector3(0, -0.17f, 0), 0.055f, 0.07f);
                if (right)
                {
                    clay.In(Clay.Turn(new Vector3(pose.Wrist - 8, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.18f, 0.02f), () =>
                    {
                        clay.Part().Limb(Club, new Vector3(0, -0.08f, 0), new Vector3(0, 0.36f, 0), 0.032f, 0.095f);
                        clay.Part().Limb(Tooth, new Vector3(0.07f, 0.34f, 0), new Vector3(0.15f, 0.38f, 0), 0.03f, 0.004f);
                        clay.Part().Limb(Tooth, new Vector3(-0.07f, 0.28f, 0), new Vector3(-0.14f, 0.3f, 0), 0.03f, 0.004f);
                    });
                }
            });
        }
        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Skin, new Vector3(0, 0.17f, 0), new Vector3(0.25f, 0.21f, 0.23f));
            Eyes.Paint(clay, pose.Face);
            clay.Part().Limb(Skin, new Vector3(0, 0.12f, 0.2f), new Vector3(0, 0.085f, 0.31f), 0.05f, 0.038f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Limb(Skin, new Vector3(side * 0.2f, 0.2f, -0.02f), new Vector3(side * 0.5f, 0.27f + pose.Sway * side * 0.03f, -0.08f), 0.085f, 0.01f);
                clay.Part().Limb(Tooth, new Vector3(side * 0.08f, 0.02f, 0.19f), new Vector3(side * 0.09f, 0.085f, 0.225f), 0.024f, 0.004f);
            }
            clay.Part().Limb(Club, new Vector3(0, 0.37f, -0.02f), new Vector3(0.02f, 0.5f, -0.1f), 0.05f, 0.01f);
        });
    }
}
