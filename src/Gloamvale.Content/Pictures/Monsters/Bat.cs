using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Mostly ears and wings.</summary>
internal sealed class Bat() : Figure("enemy_01")
{
    private static readonly Material Fur = new(Palette.Parse("#8A63C8")) { Gloss = 0.1f };
    private static readonly Material Skin = new(Palette.Parse("#E77FA8")) { Gloss = 0.15f };
    private static readonly Material Tooth = new(Palette.Parse("#FFFBEF"));
    private static readonly Eyes Eyes = new(0.085f, 0.27f, 0.19f) { Size = 0.044f, Iris = new Material(Palette.Parse("#F2C33E")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Flying();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean, 0, 0)), () =>
    {
        clay.Part().Ball(Fur, new Vector3(0, 0.24f, 0), new Vector3(0.22f, 0.21f, 0.2f));
        clay.Limb(Fur, new Vector3(0, 0.36f, 0.06f), new Vector3(0, 0.46f, 0.08f), 0.05f, 0.01f, 0.05f);
        Eyes.Paint(clay, pose.Face);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Limb(Tooth, new Vector3(side * 0.045f, 0.17f, 0.18f), new Vector3(side * 0.045f, 0.11f, 0.195f), 0.02f, 0.004f);
            clay.Part().Limb(Fur, new Vector3(side * 0.12f, 0.4f, 0), new Vector3(side * 0.23f, 0.62f, -0.02f), 0.085f, 0.014f);
            clay.Paint(() => clay.Limb(Skin, new Vector3(side * 0.13f, 0.43f, 0.08f), new Vector3(side * 0.21f, 0.57f, 0.04f), 0.06f, 0.01f));
            clay.Part().Ball(Skin, new Vector3(side * 0.07f, 0.035f, 0.03f), new Vector3(0.035f, 0.03f, 0.05f));
            Wing(clay, pose, side);
        }
    });

    private static void Wing(Clay clay, Pose pose, float side) => clay.In(
        Matrix4x4.CreateScale(0.9f) * Matrix4x4.CreateRotationZ(pose.Flap * 0.75f + 0.1f)
        * (side > 0 ? Matrix4x4.Identity : Matrix4x4.CreateScale(-1, 1, 1)) * Matrix4x4.CreateTranslation(side * 0.17f, 0.27f, -0.05f), () =>
        {
            clay.Part().Plate(Fur, Matrix4x4.Identity, [new(0, -0.1f), new(0.36f, -0.17f), new(0.56f, 0.05f), new(0.3f, 0.2f), new(0, 0.08f)], 0.014f, 0.008f);
            clay.Carve(() =>
            {
                clay.Ball(Fur, new Vector3(0.14f, -0.22f, 0), new Vector3(0.13f, 0.13f, 0.2f));
                clay.Ball(Fur, new Vector3(0.38f, -0.2f, 0), new Vector3(0.12f, 0.13f, 0.2f));
            });
            clay.Part().Chain(Skin, [(new Vector3(0, 0.05f, 0.01f), 0.02f), (new Vector3(0.3f, 0.2f, 0.01f), 0.022f), (new Vector3(0.56f, 0.04f, 0.01f), 0.012f)], 0.01f);
        });
}
