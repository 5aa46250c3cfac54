using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A knight who never noticed that his last battle was over.</summary>
internal sealed class Skeleton() : Figure("enemy_05")
{
    private static readonly Material Bone = new(Palette.Parse("#F6EEDA")) { Gloss = 0.1f, Shade = Palette.Parse("#A493B4") };
    private static readonly Material Hollow = new(Palette.Parse("#2C2140")) { Flat = true };
    private static readonly Material Ember = new(Palette.Parse("#FF6A4A")) { Flat = true };
    private static readonly Material Rags = new(Palette.Parse("#7A3D6E")) { Gloss = 0 };
    private static readonly Material Rust = new(Palette.Parse("#B7A6A6")) { Metal = 0.4f };
    private static readonly Material Hilt = new(Palette.Parse("#9A5B3A"));

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.24f, Shoulder = 0.48f, Neck = 0.53f, ShoulderWidth = 0.16f, HipWidth = 0.075f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Limb(Bone, Vector3.Zero, new Vector3(0, -0.17f, 0), 0.028f, 0.026f);
                clay.Ball(Bone, new Vector3(0, -0.195f, 0.035f), new Vector3(0.05f, 0.04f, 0.085f), 0.02f);
            });
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Bone, new Vector3(0, 0.24f, 0), new Vector3(0, 0.52f, 0), 0.032f, 0.028f);
            clay.Ball(Bone, new Vector3(0, 0.24f, 0), new Vector3(0.11f, 0.055f, 0.07f), 0.03f);
            for (var rib = 0; rib < 3; rib++)
            {
                clay.Part().Ring(Bone, new Vector3(0, 0.345f + rib * 0.065f, 0.01f), 0.095f + rib * 0.012f, 0.021f);
            }
            // A torn cape hangs from one shoulder.
            clay.Part().Chain(Rags, [(new Vector3(-0.1f, 0.5f, -0.1f), 0.06f), (new Vector3(-0.04f + pose.Sway * 0.03f, 0.34f, -0.17f), 0.1f), (new Vector3(pose.Sway * 0.06f, 0.17f, -0.2f), 0.06f)], 0.05f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Bone, Vector3.Zero, new Vector3(0, -0.17f, 0), 0.028f, 0.022f);
                clay.Ball(Bone, new Vector3(0, -0.195f, 0), 0.044f, 0.02f);
                if (right)
                {
                    clay.In(Clay.Turn(new Vector3(pose.Wrist, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.195f, 0), () =>
                    {
                        clay.Part().Limb(Hilt, new Vector3(0, -0.07f, 0), new Vector3(0, 0.05f, 0), 0.022f, 0.022f);
                        clay.Part().Box(Hilt, new Vector3(0, 0.06f, 0), new Vector3(0.09f, 0.02f, 0.025f), 0.01f);
                        clay.In(Matrix4x4.CreateTranslation(0, 0.07f, 0), () => clay.Part().Blade(Rust, 0.42f, 0.045f, 0.02f, 0.08f));
                    });
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Bone, new Vector3(0, 0.2f, -0.01f), new Vector3(0.235f, 0.215f, 0.225f));
            clay.Box(Bone, new Vector3(0, 0.03f - pose.Open * 0.03f, 0.09f), new Vector3(0.11f, 0.05f, 0.09f), 0.035f, 0.05f);
            clay.Paint(() =>
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    var wide = pose.Face is Face.Asleep ? 0.018f : 0.07f;
                    clay.Ball(Hollow, new Vector3(side * 0.09f, 0.16f, 0.22f), new Vector3(0.062f, wide, 0.12f), turn: new Vector3(0, 0, pose.Face == Face.Fierce ? side * 24 : 0));
                    if (pose.Face != Face.Asleep)
                    {
                        clay.Ball(Ember, new Vector3(side * 0.085f, 0.15f, 0.22f), new Vector3(0.026f, 0.032f, 0.12f));
                    }
                }
                clay.Ball(Hollow, new Vector3(0, 0.08f, 0.22f), new Vector3(0.02f, 0.026f, 0.1f));
                foreach (var x in (ReadOnlySpan<float>)[-0.05f, 0, 0.05f])
                {
                    clay.Box(Hollow, new Vector3(x, 0.02f, 0.17f), new Vector3(0.006f, 0.034f, 0.06f), 0);
                }
            });
            // What is left of a helmet.
            clay.Part().Ball(Rust, new Vector3(0, 0.235f, -0.03f), new Vector3(0.25f, 0.225f, 0.24f));
            clay.Carve(() => clay.Box(Rust, new Vector3(0, -0.2f, 0.1f), new Vector3(1, 0.5f, 1), 0.02f, turn: new Vector3(-10, 0, 6)));
            clay.Part().Limb(Rust, new Vector3(0, 0.45f, -0.03f), new Vector3(0, 0.54f, -0.05f), 0.05f, 0.01f);
        });
    }
}
