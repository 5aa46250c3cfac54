using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Boulders that took each other for a body, with fists that reach the ground.</summary>
internal sealed class Golem() : Figure("enemy_13")
{
    /// <summary>He stands on one cell and towers over its neighbours.</summary>
    private const float Size = 1.8f;

    private static readonly Material Rock = new(Palette.Parse("#C0A88E")) { Gloss = 0.05f };
    private static readonly Material Slate = new(Palette.Parse("#9E8A86")) { Gloss = 0.05f };
    private static readonly Material Moss = new(Palette.Parse("#7DB35A")) { Gloss = 0 };
    private static readonly Material Rune = new(Palette.Parse("#7BF0E0")) { Glow = 0.9f };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.TwoLegged();

    public override float PixelsPerCell => 80;

    public override void Shape(Clay clay, Pose pose) => clay.In(Matrix4x4.CreateScale(Size), () =>
    {
        var body = new Biped(pose) { Hip = 0.16f, Shoulder = 0.5f, Neck = 0.56f, ShoulderWidth = 0.3f, HipWidth = 0.13f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () => clay.Part().Box(Slate, new Vector3(0, -0.06f, 0.01f), new Vector3(0.095f, 0.1f, 0.11f), 0.045f));
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Box(Rock, new Vector3(0, 0.42f, 0), new Vector3(0.28f, 0.2f, 0.2f), 0.1f, turn: new Vector3(0, 0, 4));
            clay.Part().Box(Slate, new Vector3(0, 0.24f, 0), new Vector3(0.17f, 0.11f, 0.14f), 0.06f);
            clay.Part().Crystal(Rune, new Vector3(0, 0.42f, 0.2f), 0.045f, 0.085f, 4, 0.1f);
            clay.Part().Ball(Moss, new Vector3(-0.2f, 0.6f, -0.02f), new Vector3(0.13f, 0.05f, 0.13f));
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Box(Slate, new Vector3(0, -0.06f, 0), new Vector3(0.075f, 0.1f, 0.075f), 0.04f);
                clay.Part().Box(Rock, new Vector3(0, -0.26f, 0.01f), new Vector3(0.125f, 0.13f, 0.13f), 0.06f, turn: new Vector3(0, 12, 0));
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Box(Rock, new Vector3(0, 0.1f, 0.04f), new Vector3(0.15f, 0.11f, 0.13f), 0.055f);
            clay.Paint(() =>
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    clay.Box(Rune, new Vector3(side * 0.07f, 0.09f, 0.17f), new Vector3(0.035f, pose.Face is Face.Asleep or Face.Hurt ? 0.008f : 0.024f, 0.06f), 0, turn: new Vector3(0, 0, pose.Face == Face.Fierce ? side * 18 : 0));
                }
            });
            clay.Part().Ball(Moss, new Vector3(0.03f, 0.21f, 0.02f), new Vector3(0.12f, 0.035f, 0.1f));
        });
    });
}
