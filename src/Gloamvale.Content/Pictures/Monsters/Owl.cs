using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>An owl who keeps the dungeon's books and finds everybody's mistakes.</summary>
internal sealed class Owl() : Figure("enemy_20")
{
    private static readonly Material Feathers = new(Palette.Parse("#8D7BC9")) { Gloss = 0.05f };
    private static readonly Material Down = new(Palette.Parse("#F4ECFF")) { Gloss = 0 };
    private static readonly Material Beak = new(Palette.Parse("#F5B23E")) { Gloss = 0.4f };
    private static readonly Material Rim = new(Palette.Parse("#E8C25A")) { Metal = 0.6f };
    private static readonly Eyes Eyes = new(0.1f, 0.39f, 0.2f) { Size = 0.052f, Tallness = 1.1f, Iris = new Material(Palette.Parse("#F2A93B")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Flying();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean * 0.7f, 0, 0)), () =>
    {
        clay.Part().Ball(Feathers, new Vector3(0, 0.2f, -0.01f), new Vector3(0.2f, 0.2f, 0.18f));
        clay.Paint(() => clay.Ball(Down, new Vector3(0, 0.17f, 0.16f), new Vector3(0.13f, 0.15f, 0.1f)));
        clay.Part().Ball(Feathers, new Vector3(0, 0.4f, 0), new Vector3(0.235f, 0.18f, 0.19f));
        clay.Paint(() =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Ball(Down, new Vector3(side * 0.1f, 0.39f, 0.18f), new Vector3(0.105f, 0.105f, 0.12f));
            }
        });
        Eyes.Paint(clay, pose.Face);
        clay.Part().Limb(Beak, new Vector3(0, 0.36f, 0.17f), new Vector3(0, 0.29f, 0.235f), 0.03f, 0.005f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ring(Rim, new Vector3(side * 0.1f, 0.39f, 0.205f), 0.085f, 0.011f, turn: new Vector3(90, 0, 0));
            clay.Part().Limb(Feathers, new Vector3(side * 0.13f, 0.52f, 0), new Vector3(side * 0.22f, 0.68f, -0.03f), 0.05f, 0.006f);
            clay.Part().Limb(Beak, new Vector3(side * 0.07f, 0.04f, 0.03f), new Vector3(side * 0.07f, 0.01f, 0.09f), 0.03f, 0.014f);
            clay.In(Matrix4x4.CreateRotationZ(-0.5f + pose.Flap * 0.8f) * (side > 0 ? Matrix4x4.Identity : Matrix4x4.CreateScale(-1, 1, 1)) * Matrix4x4.CreateTranslation(side * 0.17f, 0.27f, -0.03f), () =>
            {
                clay.Part().Plate(Feathers, Matrix4x4.Identity, [new(0, -0.1f), new(0.26f, -0.15f), new(0.4f, 0), new(0.28f, 0.1f), new(0, 0.09f)], 0.022f, 0.016f);
                clay.Part().Plate(Down, Matrix4x4.CreateTranslation(0, 0, 0.012f), [new(0.1f, -0.16f), new(0.24f, -0.2f), new(0.36f, -0.08f), new(0.12f, -0.06f)], 0.014f, 0.01f);
            });
        }
    });
}
