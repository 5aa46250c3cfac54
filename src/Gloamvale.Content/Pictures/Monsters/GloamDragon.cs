using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>What the lord of the gloam is when nobody bows any more. It covers four cells.</summary>
internal sealed class GloamDragon() : Figure("enemy_19")
{
    private static readonly Material Scales = new(Palette.Parse("#5B3FA0")) { Gloss = 0.5f, Shade = Palette.Parse("#2A1E5C") };
    private static readonly Material Belly = new(Palette.Parse("#E59AD0")) { Gloss = 0.2f };
    private static readonly Material Wing = new(Palette.Parse("#D23A5C")) { Gloss = 0.1f };
    private static readonly Material Horn = new(Palette.Parse("#F0C04A")) { Metal = 0.4f };
    private static readonly Material Maw = new(Palette.Parse("#FF9A4A")) { Glow = 0.7f };
    private static readonly FourLegs Legs = new(0.2f, 0.13f, -0.2f, 0.25f) { Thickness = 0.1f, Stride = 0.06f };
    private static readonly Eyes Eyes = new(0.105f, 0.13f, 0.165f) { Size = 0.036f, Tallness = 1.2f, Iris = new Material(Palette.Parse("#FFE14A")) { Flat = true }, Mouth = false };

    public override float PixelsPerCell => 72;

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.Crawling(hit: 10, spell: 104), .. CreatureMotions.Summon()];

    public override void Shape(Clay clay, Pose pose) => clay.In(Matrix4x4.CreateScale(2), () =>
    {
        Legs.Shape(clay, pose, Scales, Scales);
        clay.In(Clay.Turn(new Vector3(pose.Lean * 0.6f, pose.Twist, 0)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Limb(Scales, new Vector3(0, 0.28f, -0.18f), new Vector3(0, 0.32f, 0.1f), 0.17f, 0.19f);
            clay.Paint(() => clay.Ball(Belly, new Vector3(0, 0.25f, 0.2f), new Vector3(0.12f, 0.16f, 0.14f)));
            clay.Chain(Scales, [(new Vector3(0, 0.26f, -0.28f), 0.11f), (new Vector3(pose.Sway * 0.06f, 0.17f, -0.44f), 0.08f), (new Vector3(0.12f + pose.Sway * 0.12f, 0.13f, -0.54f), 0.05f), (new Vector3(0.26f + pose.Sway * 0.14f, 0.2f, -0.55f), 0.014f)], 0.05f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                ShapeWing(clay, pose, side);
            }

            clay.Part().Chain(Scales, [(new Vector3(0, 0.38f, 0.13f), 0.12f), (new Vector3(0, 0.52f, 0.2f), 0.095f), (new Vector3(0, 0.62f, 0.2f), 0.09f)], 0.05f);
            clay.In(Clay.Turn(new Vector3(pose.Nod - 6 - pose.Lean * 0.4f, 0, pose.Sway * 3)) * Matrix4x4.CreateTranslation(0, 0.6f, 0.2f), () => ShapeHead(clay, pose));
        });
    });

    private static void ShapeWing(Clay clay, Pose pose, float side) => clay.In(
        Matrix4x4.CreateRotationZ(0.55f + pose.Flap * 0.35f + pose.Sway * 0.06f) * Matrix4x4.CreateRotationY(0.35f)
        * (side > 0 ? Matrix4x4.Identity : Matrix4x4.CreateScale(-1, 1, 1)) * Matrix4x4.CreateTranslation(side * 0.1f, 0.42f, -0.08f), () =>
        {
            clay.Part().Plate(Wing, Matrix4x4.Identity, [new(0, -0.08f), new(0.36f, -0.18f), new(0.54f, 0.08f), new(0.3f, 0.22f), new(0, 0.08f)], 0.014f, 0.01f);
            clay.Carve(() =>
            {
                clay.Ball(Wing, new Vector3(0.14f, -0.22f, 0), new Vector3(0.12f, 0.12f, 0.2f));
                clay.Ball(Wing, new Vector3(0.4f, -0.17f, 0), new Vector3(0.11f, 0.12f, 0.2f));
            });
            clay.Part().Chain(Scales, [(new Vector3(0, 0.05f, 0.01f), 0.034f), (new Vector3(0.3f, 0.22f, 0.01f), 0.028f), (new Vector3(0.55f, 0.08f, 0.01f), 0.01f)], 0.01f);
        });

    private static void ShapeHead(Clay clay, Pose pose)
    {
        clay.Part().Ball(Scales, new Vector3(0, 0.11f, 0), new Vector3(0.18f, 0.145f, 0.17f));
        clay.Limb(Scales, new Vector3(0, 0.07f, 0.12f), new Vector3(0, 0.05f, 0.27f), 0.1f, 0.07f, 0.05f);
        if (pose.Open > 0.3f)
        {
            clay.Carve(() => clay.Ball(Maw, new Vector3(0, 0.03f, 0.3f), new Vector3(0.09f, 0.045f * pose.Open, 0.13f)));
        }

        Eyes.Paint(clay, pose.Face);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Chain(Horn, [(new Vector3(side * 0.1f, 0.22f, -0.04f), 0.04f), (new Vector3(side * 0.2f, 0.33f, -0.12f), 0.03f), (new Vector3(side * 0.2f, 0.46f, -0.15f), 0.006f)], 0.02f);
            clay.Part().Limb(Horn, new Vector3(side * 0.15f, 0.08f, 0), new Vector3(side * 0.27f, 0.09f, -0.07f), 0.03f, 0.005f);
        }

        clay.Part().Limb(Horn, new Vector3(0, 0.12f, 0.25f), new Vector3(0, 0.2f, 0.27f), 0.026f, 0.005f);
    }
}
