using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A thistle that grew legs, borrowed a dragonfly's wings and gives neither back.</summary>
internal sealed class Pixie() : Figure("enemy_03")
{
    private static readonly Material Skin = new(Palette.Parse("#FFDDB8")) { Gloss = 0.05f, Shade = Palette.Parse("#D9968C") };
    private static readonly Material Leaf = new(Palette.Parse("#5FB04A")) { Gloss = 0.15f, Shade = Palette.Parse("#2C6B55") };
    private static readonly Material Bloom = new(Palette.Parse("#E05AB4")) { Gloss = 0.1f, Shade = Palette.Parse("#8A3A94") };
    private static readonly Material Stocking = new(Palette.Parse("#7A4AA8")) { Gloss = 0.1f };
    private static readonly Material Wing = new(Palette.Parse("#FFE9A8")) { Glow = 0.3f, Gloss = 0.6f, Opacity = 0.88f };
    private static readonly Eyes Eyes = new(0.085f, 0.11f, 0.2f) { Size = 0.042f, Iris = new Material(Palette.Parse("#3F9A4A")) { Flat = true }, Blush = new Material(Palette.Parse("#FF9E8E")) { Gloss = 0 } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Flying();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.19f, Shoulder = 0.33f, Neck = 0.35f, ShoulderWidth = 0.08f, LookUp = 8 };
        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Leaf, new Vector3(0, 0.34f, 0), new Vector3(0, 0.23f, 0), 0.05f, 0.095f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // One knee is drawn up, the other leg dangles and kicks.
                var foot = side < 0 ? new Vector3(-0.13f, 0.07f, 0.12f) : new Vector3(0.09f, -0.03f + pose.Sway * 0.015f, 0.03f - pose.Sway * 0.03f);
                var knee = side < 0 ? new Vector3(-0.11f, 0.18f, 0.13f) : new Vector3(0.075f, 0.1f, 0.05f);
                clay.Part().Chain(Stocking, [(new Vector3(side * 0.045f, 0.2f, 0), 0.036f), (knee, 0.032f), (foot, 0.028f)], 0.01f);
                clay.Part().Chain(Leaf, [(foot, 0.04f), (foot + new Vector3(0, -0.01f, 0.07f), 0.03f), (foot + new Vector3(0, 0.045f, 0.1f), 0.008f)], 0.02f);
                ShapeWings(clay, pose, side);
            }
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () => clay.Part().Limb(Skin, Vector3.Zero, new Vector3(0, -0.12f, 0), 0.028f, 0.032f));
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Skin, new Vector3(0, 0.13f, 0), new Vector3(0.2f, 0.175f, 0.185f));
            Eyes.Paint(clay, pose.Face);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Limb(Skin, new Vector3(side * 0.17f, 0.13f, -0.02f), new Vector3(side * 0.31f, 0.19f, -0.07f), 0.05f, 0.006f);
            }

            ShapeThistle(clay, pose);
        });
    }

    private static void ShapeWings(Clay clay, Pose pose, float side)
    {
        foreach (var (high, length) in (ReadOnlySpan<(float, float)>)[(0.3f, 0.27f), (-0.22f, 0.21f)])
        {
            clay.In(Matrix4x4.CreateRotationZ(high + pose.Flap * 0.18f) * Matrix4x4.CreateRotationY(0.35f - pose.Flap * 0.3f)
                * (side > 0 ? Matrix4x4.Identity : Matrix4x4.CreateScale(-1, 1, 1)) * Matrix4x4.CreateTranslation(side * 0.03f, 0.31f, -0.07f),
                () => clay.Part().Ball(Wing, new Vector3(length, 0, 0), new Vector3(length, 0.055f, 0.012f)));
        }
    }

    private static void ShapeThistle(Clay clay, Pose pose)
    {
        clay.Part().Ball(Leaf, new Vector3(0, 0.2f, -0.03f), new Vector3(0.215f, 0.16f, 0.2f));
        clay.Carve(() => clay.Ball(Leaf, new Vector3(0, 0.05f, 0.22f), new Vector3(0.2f, 0.165f, 0.2f), 0.02f));
        var tip = new Vector3(pose.Sway * 0.04f, 0.62f + pose.Flap * 0.01f, -0.08f);
        clay.Part().Limb(Bloom, new Vector3(0, 0.34f, -0.03f), new Vector3(0, 0.46f, -0.05f), 0.09f, 0.1f);
        for (var i = 0; i < 7; i++)
        {
            var (z, x) = MathF.SinCos(i * MathF.Tau / 7);
            clay.Limb(Bloom, new Vector3(x * 0.06f, 0.42f, -0.05f + z * 0.06f), tip + new Vector3(x * 0.17f, -0.04f, z * 0.15f), 0.045f, 0.006f, 0.015f);
            clay.Part().Limb(Leaf, new Vector3(x * 0.1f, 0.32f, -0.03f + z * 0.1f), new Vector3(x * 0.17f, 0.41f, -0.04f + z * 0.16f), 0.035f, 0.004f);
        }
        clay.Part().Limb(Bloom, new Vector3(0, 0.42f, -0.05f), tip, 0.06f, 0.008f);
    }
}
