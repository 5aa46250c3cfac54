using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A masked prankster with a leaf on its head, ready to be something else.</summary>
internal sealed class Raccoon() : Figure("enemy_16")
{
    private static readonly Material Fur = new(Palette.Parse("#B08A6C")) { Gloss = 0.05f };
    private static readonly Material Mask = new(Palette.Parse("#5A4258")) { Gloss = 0.05f };
    private static readonly Material Cream = new(Palette.Parse("#FFEFD2")) { Gloss = 0.05f };
    private static readonly Material Leaf = new(Palette.Parse("#5FBF5A")) { Gloss = 0.3f };
    private static readonly Eyes Eyes = new(0.095f, 0.145f, 0.22f) { Size = 0.036f, Iris = new Material(Palette.Parse("#E8A23E")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.17f, Shoulder = 0.37f, Neck = 0.42f, ShoulderWidth = 0.15f, HipWidth = 0.1f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () => clay.Part().Ball(Mask, new Vector3(0, -0.115f, 0.04f), new Vector3(0.075f, 0.055f, 0.115f)));
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Ball(Fur, new Vector3(0, 0.27f, 0), new Vector3(0.2f, 0.19f, 0.17f));
            clay.Paint(() => clay.Ball(Cream, new Vector3(0, 0.26f, 0.16f), new Vector3(0.13f, 0.14f, 0.1f)));
            clay.Part().Chain(Fur,
            [
                (new Vector3(0, 0.2f, -0.15f), 0.07f), (new Vector3(pose.Sway * 0.05f, 0.25f, -0.3f), 0.12f),
                (new Vector3(pose.Sway * 0.12f, 0.42f, -0.38f), 0.12f), (new Vector3(pose.Sway * 0.18f, 0.58f, -0.36f), 0.03f),
            ], 0.05f);
            clay.Paint(() =>
            {
                foreach (var y in (ReadOnlySpan<float>)[0.33f, 0.5f])
                {
                    clay.Box(Mask, new Vector3(pose.Sway * 0.1f, y, -0.36f), new Vector3(0.3f, 0.035f, 0.2f), 0);
                }
            });
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () => clay.Part().Limb(Mask, Vector3.Zero, new Vector3(0, -0.13f, 0), 0.045f, 0.05f));
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Fur, new Vector3(0, 0.15f, 0), new Vector3(0.255f, 0.2f, 0.21f));
            clay.Ball(Cream, new Vector3(0, 0.07f, 0.17f), new Vector3(0.09f, 0.06f, 0.08f), 0.03f);
            clay.Paint(() =>
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    clay.Ball(Mask, new Vector3(side * 0.11f, 0.145f, 0.2f), new Vector3(0.085f, 0.075f, 0.12f), turn: new Vector3(0, 0, side * -24));
                }
            });
            Eyes.Paint(clay, pose.Face);
            clay.Part().Ball(Mask, new Vector3(0, 0.095f, 0.25f), new Vector3(0.03f, 0.022f, 0.022f));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Ball(Fur, new Vector3(side * 0.17f, 0.31f, -0.02f), new Vector3(0.07f, 0.08f, 0.045f));
            }

            clay.Part().Ball(Leaf, new Vector3(0.02f + pose.Sway * 0.02f, 0.37f, 0.04f), new Vector3(0.12f, 0.018f, 0.075f), turn: new Vector3(12, 20, 8));
        });
    }
}
