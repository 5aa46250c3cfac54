using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A bronze champion who never leaves his pedestal, with a pigeon where his helm was.</summary>
internal sealed class Statue() : Figure("enemy_82")
{
    private const float Pedestal = 0.14f;

    private static readonly Material Bronze = new(Palette.Parse("#8FDCC0")) { Gloss = 0.5f };
    private static readonly Material Patina = new(Palette.Parse("#489A90")) { Gloss = 0.3f };
    private static readonly Material Marble = new(Palette.Parse("#DAD3DF")) { Gloss = 0.1f };
    private static readonly Material Gold = new(Palette.Parse("#F6C64F")) { Gloss = 0.6f };
    private static readonly Material Pigeon = new(Palette.Parse("#A5A8CE")) { Gloss = 0.1f };
    private static readonly Eyes Eyes = new(0.065f, 0.13f, 0.15f) { Size = 0.027f, Tallness = 1.2f, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(0, 0, pose.Legs.Left * 0.2f)), () =>
    {
        clay.Part().Box(Marble, new Vector3(0, Pedestal / 2, 0), new Vector3(0.23f, Pedestal / 2, 0.2f), 0.02f);
        clay.Paint(() => clay.Box(Gold, new Vector3(0, Pedestal / 2, 0.2f), new Vector3(0.11f, 0.03f, 0.03f), 0));
        clay.At(new Vector3(0, Pedestal, 0), () => ShapeChampion(clay, pose));
    });

    private static void ShapeChampion(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.16f, Shoulder = 0.4f, Neck = 0.45f, ShoulderWidth = 0.2f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            var x = right ? -0.09f : 0.09f;
            clay.Part().Limb(Patina, new Vector3(x * 0.7f, 0.2f, 0), new Vector3(x, 0.04f, 0.02f), 0.05f, 0.06f);
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Ball(Patina, Vector3.Zero, 0.085f);
                clay.Part().Limb(Bronze, new Vector3(0, -0.05f, 0), new Vector3(0, -0.19f, 0), 0.045f, 0.06f);
                if (right)
                {
                    clay.In(Clay.Turn(new Vector3(35, 0, 15)) * Matrix4x4.CreateTranslation(0, -0.17f, 0.04f), () => clay.Part().Blade(Gold, 0.46f, 0.05f, 0.02f, 0.08f));
                }
            });
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Bronze, new Vector3(0, 0.22f, 0), new Vector3(0, 0.33f, 0.02f), 0.11f, 0.16f);
            clay.Part().Ball(Patina, new Vector3(0, 0.26f, -0.14f), new Vector3(0.21f, 0.22f, 0.05f), turn: new Vector3(14, 0, 0));
        });
        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Bronze, new Vector3(0, 0.12f, 0), new Vector3(0.165f, 0.16f, 0.16f));
            Eyes.Paint(clay, pose.Face == Face.Calm ? Face.Fierce : pose.Face);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Chain(Marble, [(new Vector3(side * 0.02f, 0.06f, 0.16f), 0.03f), (new Vector3(side * 0.12f, 0.03f, 0.15f), 0.036f), (new Vector3(side * 0.22f, 0.1f, 0.1f), 0.008f)], 0.02f);
            }

            clay.Part().Ball(Pigeon, new Vector3(0, 0.32f, -0.01f), new Vector3(0.085f, 0.06f, 0.06f));
            clay.Ball(Pigeon, new Vector3(0.06f, 0.39f, 0), 0.042f, 0.02f);
            clay.Limb(Pigeon, new Vector3(-0.05f, 0.33f, -0.01f), new Vector3(-0.15f, 0.36f + pose.Flap * 0.02f, -0.01f), 0.04f, 0.015f, 0.02f);
            clay.Part().Limb(Gold, new Vector3(0.095f, 0.39f, 0), new Vector3(0.135f, 0.38f, 0), 0.016f, 0.004f);
        });
    }
}
