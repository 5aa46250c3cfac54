using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A lamp moth with eyes on its wings, in love with every torch.</summary>
internal sealed class Moth() : Figure("enemy_02")
{
    private static readonly Material Fluff = new(Palette.Parse("#FFF1DC")) { Gloss = 0 };
    private static readonly Material Wing = new(Palette.Parse("#E9A55C")) { Gloss = 0.05f };
    private static readonly Material Spot = new(Palette.Parse("#5B3A6E")) { Gloss = 0 };
    private static readonly Material Glow = new(Palette.Parse("#FFE27A")) { Glow = 0.6f };
    private static readonly Eyes Eyes = new(0.07f, 0.36f, 0.135f) { Size = 0.04f, Iris = new Material(Palette.Parse("#7A5AC0")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Flying();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean, 0, 0)), () =>
    {
        clay.Part().Limb(Glow, new Vector3(0, 0.08f, -0.04f), new Vector3(0, 0.22f, 0), 0.07f, 0.1f);
        clay.Part().Ring(Fluff, new Vector3(0, 0.25f, 0), 0.1f, 0.06f);
        clay.Part().Ball(Fluff, new Vector3(0, 0.36f, 0), new Vector3(0.15f, 0.14f, 0.14f));
        Eyes.Paint(clay, pose.Face);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Chain(Spot, [(new Vector3(side * 0.05f, 0.47f, 0.04f), 0.014f), (new Vector3(side * 0.12f, 0.58f, 0.08f), 0.03f), (new Vector3(side * 0.2f, 0.62f, 0.06f), 0.008f)], 0.01f);
            ShapeWing(clay, pose, side);
        }
    });

    private static void ShapeWing(Clay clay, Pose pose, float side) => clay.In(
        Matrix4x4.CreateRotationY(pose.Flap * 0.7f) * (side > 0 ? Matrix4x4.Identity : Matrix4x4.CreateScale(-1, 1, 1)) * Matrix4x4.CreateTranslation(side * 0.07f, 0.27f, -0.08f), () =>
        {
            clay.Part().Plate(Wing, Matrix4x4.Identity, [new(0, -0.04f), new(0.4f, 0.02f), new(0.46f, 0.26f), new(0.2f, 0.3f), new(0, 0.1f)], 0.016f, 0.01f);
            clay.Paint(() => clay.Ball(Spot, new Vector3(0.3f, 0.16f, 0), new Vector3(0.075f, 0.075f, 0.1f)));
            clay.Paint(() => clay.Ball(Glow, new Vector3(0.3f, 0.16f, 0), new Vector3(0.035f, 0.035f, 0.1f)));
            clay.Part().Plate(Wing, Matrix4x4.Identity, [new(0, -0.06f), new(0.06f, -0.22f), new(0.26f, -0.24f), new(0.34f, -0.04f)], 0.014f, 0.01f);
        });
}
