using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Small enough to trip over its own tail, old enough to breathe fire.</summary>
internal sealed class BabyDragon() : Figure("enemy_10")
{
    private static readonly Material Scales = new(Palette.Parse("#F0643F")) { Gloss = 0.4f };
    private static readonly Material Belly = new(Palette.Parse("#FFE0A0")) { Gloss = 0.1f };
    private static readonly Material Wing = new(Palette.Parse("#FFB347")) { Gloss = 0.15f };
    private static readonly Material Horn = new(Palette.Parse("#FFF4D8")) { Gloss = 0.4f };
    private static readonly Eyes Eyes = new(0.125f, 0.2f, 0.205f) { Size = 0.046f, Iris = new Material(Palette.Parse("#3FA88A")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.17f, Shoulder = 0.37f, Neck = 0.43f, ShoulderWidth = 0.15f, HipWidth = 0.11f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Ball(Scales, new Vector3(0, -0.02f, 0), new Vector3(0.09f, 0.11f, 0.1f));
                clay.Ball(Scales, new Vector3(0, -0.125f, 0.05f), new Vector3(0.08f, 0.05f, 0.12f), 0.03f);
            });
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Scales, new Vector3(0, 0.22f, 0), new Vector3(0, 0.4f, 0), 0.18f, 0.12f);
            clay.Chain(Scales,
            [
                (new Vector3(0, 0.17f, -0.1f), 0.12f), (new Vector3(pose.Sway * 0.05f, 0.09f, -0.3f), 0.085f),
                (new Vector3(pose.Sway * 0.12f, 0.1f, -0.45f), 0.05f), (new Vector3(pose.Sway * 0.2f, 0.2f, -0.55f), 0.02f),
            ], 0.05f);
            clay.Paint(() => clay.Ball(Belly, new Vector3(0, 0.26f, 0.17f), new Vector3(0.115f, 0.17f, 0.1f)));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.In(Matrix4x4.CreateRotationZ(0.35f + pose.Flap * 0.35f) * Matrix4x4.CreateRotationY(0.5f)
                    * (side > 0 ? Matrix4x4.Identity : Matrix4x4.CreateScale(-1, 1, 1)) * Matrix4x4.CreateTranslation(side * 0.08f, 0.38f, -0.12f), () =>
                    {
                        clay.Part().Plate(Wing, Matrix4x4.Identity, [new(0, -0.05f), new(0.28f, -0.1f), new(0.38f, 0.12f), new(0.06f, 0.1f)], 0.014f, 0.008f);
                        clay.Carve(() => clay.Ball(Wing, new Vector3(0.15f, -0.15f, 0), new Vector3(0.12f, 0.1f, 0.2f)));
                        clay.Part().Limb(Scales, new Vector3(0, 0.08f, 0.01f), new Vector3(0.38f, 0.13f, 0.01f), 0.028f, 0.014f);
                    });
            }
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () => clay.Part().Limb(Scales, Vector3.Zero, new Vector3(0, -0.12f, 0), 0.045f, 0.05f));
        }

        clay.In(body.Head, () => ShapeHead(clay, pose));
    }

    private static void ShapeHead(Clay clay, Pose pose)
    {
        clay.Part().Ball(Scales, new Vector3(0, 0.2f, 0), new Vector3(0.25f, 0.215f, 0.23f));
        clay.Ball(Scales, new Vector3(0, 0.11f, 0.18f), new Vector3(0.165f, 0.095f, 0.14f), 0.06f);
        if (pose.Open > 0.3f)
        {
            clay.Carve(() => clay.Ball(new Material(Palette.Parse("#7A1E34")), new Vector3(0, 0.07f, 0.32f), new Vector3(0.1f, 0.05f * pose.Open, 0.12f)));
        }

        Eyes.Paint(clay, pose.Face);
        clay.Paint(() =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Ball(new Material(Palette.Parse("#7A1E34")) { Flat = true }, new Vector3(side * 0.05f, 0.15f, 0.31f), 0.018f);
            }
        });
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Chain(Horn, [(new Vector3(side * 0.13f, 0.36f, -0.05f), 0.045f), (new Vector3(side * 0.19f, 0.46f, -0.1f), 0.032f), (new Vector3(side * 0.18f, 0.55f, -0.1f), 0.006f)], 0.02f);
        }

        for (var i = 0; i < 3; i++)
        {
            clay.Part().Limb(Wing, new Vector3(0, 0.4f - i * 0.1f, -0.08f - i * 0.07f), new Vector3(0, 0.48f - i * 0.12f, -0.16f - i * 0.09f), 0.05f, 0.006f);
        }
    }
}
