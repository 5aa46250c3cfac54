using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Armour of a swordsman from far away. He left; his manners stayed.</summary>
internal sealed class HollowArmour() : Figure("enemy_33")
{
    private static readonly Material Lacquer = new(Palette.Parse("#C23B4A")) { Gloss = 0.7f };
    private static readonly Material Cord = new(Palette.Parse("#F0C04A")) { Gloss = 0.1f };
    private static readonly Material Night = new(Palette.Parse("#2A2148")) { Gloss = 0 };
    private static readonly Material Steel = new(Palette.Parse("#DDE5F2")) { Metal = 0.7f };
    private static readonly Material Eye = new(Palette.Parse("#8CF0FF")) { Flat = true };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Fencing();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { ShoulderWidth = 0.19f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Limb(Night, Vector3.Zero, new Vector3(0, -0.12f, 0), 0.075f, 0.05f);
                clay.Part().Ball(Lacquer, new Vector3(0, -0.17f, 0.025f), new Vector3(0.06f, 0.055f, 0.09f));
            });
        }

        clay.In(body.Trunk, () =>
        {
            for (var row = 0; row < 3; row++)
            {
                clay.Part().Disc(Lacquer, new Vector3(0, 0.22f + row * 0.075f, 0), 0.175f - row * 0.012f, 0.03f, 0.02f);
                clay.Part().Ring(Cord, new Vector3(0, 0.19f + row * 0.075f, 0), 0.168f - row * 0.012f, 0.009f);
            }

            clay.Part().Ball(Lacquer, new Vector3(0, 0.43f, 0), new Vector3(0.15f, 0.085f, 0.12f));
            clay.Part().Limb(Night, new Vector3(0.16f, 0.26f, 0.06f), new Vector3(0.2f, 0.16f, -0.3f), 0.022f, 0.018f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Box(Lacquer, new Vector3(0, -0.03f, 0), new Vector3(0.045f, 0.09f, 0.085f), 0.03f);
                clay.Part().Limb(Night, new Vector3(0, -0.08f, 0), new Vector3(0, -0.16f, 0), 0.045f, 0.04f);
                clay.Part().Ball(Cord, new Vector3(0, -0.19f, 0), 0.042f);
                if (right)
                {
                    clay.In(Clay.Turn(new Vector3(pose.Wrist, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.19f, 0), () =>
                    {
                        clay.Part().Limb(Night, new Vector3(0, -0.1f, 0), new Vector3(0, 0.07f, 0), 0.02f, 0.02f);
                        clay.Part().Disc(Cord, new Vector3(0, 0.08f, 0), 0.045f, 0.01f, 0.006f);
                        clay.Part().Chain(Steel, [(new Vector3(0, 0.1f, 0), 0.026f), (new Vector3(0, 0.32f, 0.015f), 0.024f), (new Vector3(0, 0.56f, 0.06f), 0.006f)], 0.01f);
                    });
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Night, new Vector3(0, 0.15f, 0), new Vector3(0.17f, 0.16f, 0.165f));
            clay.Paint(() =>
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    clay.Ball(Eye, new Vector3(side * 0.065f, 0.13f, 0.15f), new Vector3(0.034f, pose.Face is Face.Asleep or Face.Hurt ? 0.006f : 0.022f, 0.1f), turn: new Vector3(0, 0, side * 16));
                }
            });
            clay.Part().Ball(Lacquer, new Vector3(0, 0.24f, -0.01f), new Vector3(0.215f, 0.155f, 0.21f));
            clay.Carve(() => clay.Box(Night, new Vector3(0, 0.04f, 0), new Vector3(1, 0.17f, 1), 0.01f, turn: new Vector3(-14, 0, 0)));
            clay.Part().Disc(Lacquer, new Vector3(0, 0.19f, -0.04f), 0.27f, 0.016f, 0.012f, turn: new Vector3(-16, 0, 0));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Chain(Cord, [(new Vector3(side * 0.03f, 0.3f, 0.19f), 0.024f), (new Vector3(side * 0.13f, 0.42f, 0.17f), 0.022f), (new Vector3(side * 0.15f, 0.56f, 0.14f), 0.006f)], 0.01f);
            }
        });
    }
}
