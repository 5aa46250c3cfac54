using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Soft paws, a striped jersey, and a sack that was empty a moment ago.</summary>
internal sealed class PilferCat() : Figure("enemy_48")
{
    private static readonly Material Fur = new(Palette.Parse("#4A4668")) { Gloss = 0.08f };
    private static readonly Material Jersey = new(Palette.Parse("#F6F0E4")) { Gloss = 0 };
    private static readonly Material Stripe = new(Palette.Parse("#D8485A")) { Gloss = 0 };
    private static readonly Material Mask = new(Palette.Parse("#1E1A33")) { Gloss = 0.05f };
    private static readonly Material Sack = new(Palette.Parse("#C99A5E")) { Gloss = 0 };
    private static readonly Eyes Eyes = new(0.095f, 0.17f, 0.215f) { Size = 0.042f, Tallness = 1.35f, Iris = new Material(Palette.Parse("#B9F04A")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.2f, Shoulder = 0.42f, Neck = 0.46f, ShoulderWidth = 0.13f, HipWidth = 0.08f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Limb(Fur, Vector3.Zero, new Vector3(0, -0.13f, 0), 0.06f, 0.045f);
                clay.Ball(Fur, new Vector3(0, -0.16f, 0.035f), new Vector3(0.06f, 0.045f, 0.09f), 0.02f);
            });
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Jersey, new Vector3(0, 0.22f, 0), new Vector3(0, 0.41f, 0), 0.14f, 0.1f);
            clay.Paint(() =>
            {
                for (var i = 0; i < 3; i++)
                {
                    clay.Disc(Stripe, new Vector3(0, 0.2f + i * 0.085f, 0), 0.3f, 0.019f, 0);
                }
            });
            clay.Part().Chain(Fur, [(new Vector3(0, 0.18f, -0.13f), 0.035f), (new Vector3(pose.Sway * 0.08f, 0.16f, -0.29f), 0.036f), (new Vector3(pose.Sway * 0.15f, 0.34f, -0.38f), 0.034f), (new Vector3(pose.Sway * 0.2f, 0.47f, -0.34f), 0.016f)], 0.02f);
            clay.Part().Ball(Sack, new Vector3(0.12f, 0.36f, -0.2f), new Vector3(0.15f, 0.16f, 0.13f));
            clay.Limb(Sack, new Vector3(0.1f, 0.47f, -0.17f), new Vector3(0.05f, 0.56f, -0.12f), 0.04f, 0.06f, 0.03f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Jersey, Vector3.Zero, new Vector3(0, -0.11f, 0), 0.045f, 0.048f);
                clay.Part().Ball(Fur, new Vector3(0, -0.17f, 0), 0.052f);
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Fur, new Vector3(0, 0.18f, 0), new Vector3(0.235f, 0.195f, 0.21f));
            clay.Paint(() => clay.Ball(Mask, new Vector3(0, 0.19f, 0.14f), new Vector3(0.25f, 0.075f, 0.2f)));
            Eyes.Paint(clay, pose.Face);
            clay.Part().Ball(Stripe, new Vector3(0, 0.1f, 0.205f), new Vector3(0.022f, 0.016f, 0.016f));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Limb(Fur, new Vector3(side * 0.13f, 0.31f, -0.01f), new Vector3(side * 0.19f, 0.46f, -0.03f), 0.07f, 0.01f);
            }
        });
    }
}
