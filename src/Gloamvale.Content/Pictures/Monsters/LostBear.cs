using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A toy that has waited so long that it outgrew its shelf: mended twice, and still soft. It sits on one cell and towers over its neighbours.</summary>
internal sealed class LostBear() : Figure("enemy_32")
{
    private static readonly Material Plush = new(Palette.Parse("#C98B57")) { Gloss = 0 };
    private static readonly Material Pad = new(Palette.Parse("#F6DDB2")) { Gloss = 0 };
    private static readonly Material Patch = new(Palette.Parse("#5FA8C8")) { Gloss = 0 };
    private static readonly Material Thread = new(Palette.Parse("#4A2E3A")) { Flat = true };
    private static readonly Material Button = new(Palette.Parse("#3A2A4A")) { Gloss = 0.9f };
    private static readonly Material Ribbon = new(Palette.Parse("#D8405E")) { Gloss = 0.15f };
    private static readonly Eyes Eyes = new(0.1f, 0.23f, 0.2f) { Size = 0.036f, Tallness = 1.2f, Iris = new Material(Palette.Parse("#8A5A3A")) { Flat = true }, Mouth = false };

    public override float PixelsPerCell => 80;

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose) => clay.In(Matrix4x4.CreateScale(1.8f), () =>
    {
        var body = new Biped(pose) { Hip = 0.15f, Shoulder = 0.36f, Neck = 0.4f, ShoulderWidth = 0.18f, HipWidth = 0.12f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Limb(Plush, Vector3.Zero, new Vector3(0, -0.08f, 0.04f), 0.085f, 0.08f);
                clay.Part().Ball(Pad, new Vector3(0, -0.09f, 0.11f), new Vector3(0.06f, 0.06f, 0.03f));
            });
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Plush, Vector3.Zero, new Vector3(0, -0.17f, 0), 0.07f, 0.078f);
                clay.Part().Ball(Pad, new Vector3(0, -0.21f, 0.03f), new Vector3(0.05f, 0.04f, 0.045f));
            });
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Ball(Plush, new Vector3(0, 0.25f, 0), new Vector3(0.22f, 0.2f, 0.19f));
            clay.Paint(() =>
            {
                clay.Ball(Pad, new Vector3(0, 0.24f, 0.17f), new Vector3(0.13f, 0.13f, 0.1f));
                clay.Box(Patch, new Vector3(0.07f, 0.17f, 0.17f), new Vector3(0.045f, 0.04f, 0.1f), 0, turn: new Vector3(0, 0, 12));
            });
            clay.Part().Ring(Ribbon, new Vector3(0, 0.41f, 0.01f), 0.12f, 0.03f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Ball(Ribbon, new Vector3(side * 0.07f, 0.39f, 0.15f), new Vector3(0.06f, 0.04f, 0.025f), turn: new Vector3(0, 0, side * 20));
            }
        });
        clay.In(body.Head, () => ShapeHead(clay, pose));
    });

    private static void ShapeHead(Clay clay, Pose pose)
    {
        clay.Part().Ball(Plush, new Vector3(0, 0.19f, 0), new Vector3(0.235f, 0.2f, 0.2f));
        clay.Paint(() =>
        {
            for (var i = -1; i < 2; i++)
            {
                clay.Box(Thread, new Vector3(-0.12f, 0.33f + i * 0.025f, 0.15f), new Vector3(0.022f, 0.005f, 0.1f), 0, turn: new Vector3(0, 0, 20));
            }
        });
        Eyes.Paint(clay, pose.Face);
        clay.Part().Ball(Pad, new Vector3(0, 0.13f, 0.18f), new Vector3(0.09f, 0.07f, 0.06f));
        clay.Part().Ball(Button, new Vector3(0, 0.165f, 0.235f), new Vector3(0.034f, 0.024f, 0.02f));
        if (pose.Open > 0.3f)
        {
            clay.Carve(() => clay.Ball(Thread, new Vector3(0, 0.1f, 0.25f), new Vector3(0.045f, 0.03f * pose.Open, 0.05f)));
        }

        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ball(Plush, new Vector3(side * 0.19f, 0.36f, -0.01f), new Vector3(0.08f, 0.08f, 0.05f));
            clay.Paint(() => clay.Ball(Pad, new Vector3(side * 0.19f, 0.36f, 0.045f), new Vector3(0.045f, 0.045f, 0.03f)));
        }
    }
}
