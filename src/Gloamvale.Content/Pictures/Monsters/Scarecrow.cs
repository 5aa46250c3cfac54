using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>It was put here to scare crows. Nobody told it when to stop.</summary>
internal sealed class Scarecrow() : Figure("enemy_27")
{
    private static readonly Material Sack = new(Palette.Parse("#E7C58A")) { Gloss = 0 };
    private static readonly Material Straw = new(Palette.Parse("#F6D75A")) { Gloss = 0.05f };
    private static readonly Material Coat = new(Palette.Parse("#8A4E3C")) { Gloss = 0.05f };
    private static readonly Material Patch = new(Palette.Parse("#5E8FB0")) { Gloss = 0 };
    private static readonly Material Hat = new(Palette.Parse("#5A4636")) { Gloss = 0 };
    private static readonly Material Wood = new(Palette.Parse("#8E6A48")) { Gloss = 0.1f };
    private static readonly Material Iron = new(Palette.Parse("#B9C0D4")) { Metal = 0.5f };
    private static readonly Eyes Eyes = new(0.085f, 0.17f, 0.2f) { Size = 0.04f, Tallness = 1.1f, Iris = new Material(Palette.Parse("#FF9A3C")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.22f, Shoulder = 0.48f, Neck = 0.52f, ShoulderWidth = 0.17f, HipWidth = 0.07f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () => clay.Part().Limb(Wood, Vector3.Zero, new Vector3(0, -0.2f, 0), 0.03f, 0.035f));
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Coat, new Vector3(0, 0.2f, 0), new Vector3(0, 0.46f, 0), 0.17f, 0.12f);
            clay.Paint(() => clay.Box(Patch, new Vector3(0.06f, 0.29f, 0.14f), new Vector3(0.045f, 0.045f, 0.08f), 0.01f, turn: new Vector3(0, 0, 12)));
            clay.Part().Ring(Straw, new Vector3(0, 0.16f, 0), 0.13f, 0.035f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Coat, Vector3.Zero, new Vector3(0, -0.16f, 0), 0.05f, 0.07f);
                clay.Part().Limb(Straw, new Vector3(0, -0.17f, 0), new Vector3(0, -0.25f, 0), 0.045f, 0.02f);
                if (right)
                {
                    clay.In(Clay.Turn(new Vector3(pose.Wrist, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.22f, 0), () =>
                    {
                        clay.Part().Limb(Wood, new Vector3(0, -0.2f, 0), new Vector3(0, 0.36f, 0), 0.02f, 0.02f);
                        foreach (var x in (ReadOnlySpan<float>)[-0.07f, 0, 0.07f])
                        {
                            clay.Part().Limb(Iron, new Vector3(x, 0.36f, 0), new Vector3(x * 1.2f, 0.54f, 0), 0.015f, 0.005f);
                        }

                        clay.Part().Limb(Iron, new Vector3(-0.08f, 0.36f, 0), new Vector3(0.08f, 0.36f, 0), 0.016f, 0.016f);
                    });
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Sack, new Vector3(0, 0.17f, 0), new Vector3(0.21f, 0.2f, 0.195f));
            Eyes.Paint(clay, pose.Face);
            clay.Part().Ring(Straw, new Vector3(0, 0, 0), 0.1f, 0.03f);
            clay.In(Clay.Turn(new Vector3(-12, 0, 8 + pose.Sway * 3)) * Matrix4x4.CreateTranslation(0, 0.3f, -0.03f), () =>
            {
                clay.Part().Disc(Hat, Vector3.Zero, 0.31f, 0.016f, 0.014f);
                clay.Part().Limb(Hat, new Vector3(0, 0.04f, 0), new Vector3(0.05f, 0.27f, -0.03f), 0.16f, 0.04f);
                clay.Part().Ring(Patch, new Vector3(0, 0.05f, 0), 0.155f, 0.022f);
            });
        });
    }
}
