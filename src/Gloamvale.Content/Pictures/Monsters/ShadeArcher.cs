using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A hood, two eyes, and an arrow that is already on its way.</summary>
internal sealed class ShadeArcher() : Figure("enemy_14")
{
    private static readonly Material Cloak = new(Palette.Parse("#3F8A7E")) { Gloss = 0.05f };
    private static readonly Material Lining = new(Palette.Parse("#22304A")) { Gloss = 0 };
    private static readonly Material Belt = new(Palette.Parse("#D9A94E")) { Gloss = 0.3f };
    private static readonly Material Glove = new(Palette.Parse("#6A4A5C")) { Gloss = 0.1f };
    private static readonly Material Glow = new(Palette.Parse("#FFE66B")) { Flat = true };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Shooting(hit: 10);

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { ShoulderWidth = 0.14f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () => clay.Part().Ball(Glove, new Vector3(0, -0.17f, 0.03f), new Vector3(0.065f, 0.06f, 0.1f)));
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Cloak, new Vector3(0, 0.2f, -0.01f), new Vector3(0, 0.46f, 0), 0.18f, 0.1f);
            clay.Chain(Cloak, [(new Vector3(0, 0.4f, -0.1f), 0.1f), (new Vector3(pose.Sway * 0.03f, 0.22f, -0.18f), 0.13f), (new Vector3(pose.Sway * 0.06f, 0.08f, -0.24f), 0.05f)], 0.06f);
            clay.Part().Ring(Belt, new Vector3(0, 0.29f, 0), 0.155f, 0.022f);
            clay.Part().Limb(Glove, new Vector3(0.1f, 0.3f, -0.2f), new Vector3(-0.06f, 0.58f, -0.2f), 0.055f, 0.06f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Cloak, Vector3.Zero, new Vector3(0, -0.13f, 0), 0.05f, 0.065f);
                clay.Part().Ball(Glove, new Vector3(0, -0.19f, 0), 0.05f);
                Props.Shape(clay, Prop.Bow, right);
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Cloak, new Vector3(0, 0.17f, -0.01f), new Vector3(0.265f, 0.245f, 0.25f));
            clay.Chain(Cloak, [(new Vector3(0, 0.33f, -0.05f), 0.15f), (new Vector3(0, 0.45f, -0.16f), 0.08f), (new Vector3(pose.Sway * 0.04f, 0.46f, -0.31f), 0.012f)], 0.06f);
            clay.Carve(() => clay.Ball(Lining, new Vector3(0, 0.13f, 0.24f), new Vector3(0.185f, 0.165f, 0.15f), 0.02f));
            clay.Paint(() =>
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    clay.Ball(Glow, new Vector3(side * 0.075f, 0.14f, 0.13f), new Vector3(0.034f, pose.Face is Face.Asleep or Face.Hurt ? 0.008f : 0.046f, 0.09f), turn: new Vector3(0, 0, side * 16));
                }
            });
        });
    }
}
