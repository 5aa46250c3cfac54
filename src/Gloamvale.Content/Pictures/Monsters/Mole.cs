using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A miner who digs where others want to walk.</summary>
internal sealed class Mole() : Figure("enemy_29")
{
    private static readonly Material Fur = new(Palette.Parse("#6E6A86")) { Gloss = 0.05f };
    private static readonly Material Pink = new(Palette.Parse("#F2A3A8")) { Gloss = 0.2f };
    private static readonly Material Helmet = new(Palette.Parse("#F2C23E")) { Gloss = 0.5f };
    private static readonly Material Lamp = new(Palette.Parse("#FFF6C8")) { Glow = 0.9f };
    private static readonly Material Claw = new(Palette.Parse("#FFF4DC")) { Gloss = 0.3f };
    private static readonly Eyes Eyes = new(0.085f, 0.17f, 0.205f) { Size = 0.026f, Iris = new Material(Palette.Parse("#3A2A50")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.15f, Shoulder = 0.34f, Neck = 0.36f, ShoulderWidth = 0.21f, HipWidth = 0.1f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () => clay.Part().Ball(Pink, new Vector3(0, -0.115f, 0.05f), new Vector3(0.07f, 0.04f, 0.11f)));
        }

        clay.In(body.Trunk, () => clay.Part().Ball(Fur, new Vector3(0, 0.25f, -0.01f), new Vector3(0.23f, 0.2f, 0.2f)));
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Fur, Vector3.Zero, new Vector3(0, -0.09f, 0.02f), 0.06f, 0.07f);
                clay.Part().Ball(Pink, new Vector3(0, -0.15f, 0.05f), new Vector3(0.085f, 0.08f, 0.05f));
                foreach (var x in (ReadOnlySpan<float>)[-0.05f, 0, 0.05f])
                {
                    clay.Part().Limb(Claw, new Vector3(x, -0.19f, 0.07f), new Vector3(x * 1.3f, -0.3f, 0.11f), 0.024f, 0.005f);
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Fur, new Vector3(0, 0.15f, 0), new Vector3(0.21f, 0.18f, 0.2f));
            clay.Limb(Fur, new Vector3(0, 0.11f, 0.13f), new Vector3(0, 0.09f, 0.26f), 0.09f, 0.05f, 0.05f);
            Eyes.Paint(clay, pose.Face);
            clay.Part().Ball(Pink, new Vector3(0, 0.1f, 0.31f), new Vector3(0.055f, 0.045f, 0.045f));
            clay.Part().Ball(Helmet, new Vector3(0, 0.22f, -0.02f), new Vector3(0.22f, 0.17f, 0.21f));
            clay.Carve(() => clay.Box(Helmet, new Vector3(0, 0, 0), new Vector3(1, 0.215f, 1), 0.01f, turn: new Vector3(-8, 0, 0)));
            clay.Part().Disc(Helmet, new Vector3(0, 0.225f, 0.02f), 0.25f, 0.014f, 0.012f, turn: new Vector3(-8, 0, 0));
            clay.Part().Disc(Lamp, new Vector3(0, 0.31f, 0.18f), 0.05f, 0.03f, 0.014f, turn: new Vector3(70, 0, 0));
        });
    }
}
