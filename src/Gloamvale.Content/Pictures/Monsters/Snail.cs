using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>The slowest landlord of the dungeon. The rent is due all the same.</summary>
internal sealed class Snail() : Figure("enemy_21")
{
    private static readonly Material Body = new(Palette.Parse("#F2D79A")) { Gloss = 0.5f, Shade = Palette.Parse("#B98A6A") };
    private static readonly Material House = new(Palette.Parse("#C66B8E")) { Gloss = 0.3f };
    private static readonly Material Roof = new(Palette.Parse("#6C4B93")) { Gloss = 0.15f };
    private static readonly Material Window = new(Palette.Parse("#FFE27A")) { Glow = 0.7f };
    private static readonly Eyes Eyes = new(0.085f, 0.46f, 0.245f) { Size = 0.036f, Iris = new Material(Palette.Parse("#7A5A3A")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Crawling();

    public override void Shape(Clay clay, Pose pose)
    {
        var ripple = MathF.Sin(pose.Turn * MathF.Tau) * 0.02f;
        clay.Part().Limb(Body, new Vector3(0, 0.07f, -0.3f - ripple), new Vector3(0, 0.08f, 0.14f + ripple), 0.05f, 0.12f);
        clay.In(Clay.Turn(new Vector3(pose.Lean * 0.5f, pose.Twist, 0)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Limb(Body, new Vector3(0, 0.1f, 0.13f), new Vector3(0, 0.27f, 0.19f), 0.11f, 0.1f, 0.05f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Limb(Body, new Vector3(side * 0.05f, 0.33f, 0.2f), new Vector3(side * 0.085f, 0.44f, 0.2f), 0.024f, 0.02f);
                clay.Ball(Body, new Vector3(side * 0.085f, 0.46f, 0.2f), new Vector3(0.06f, 0.065f, 0.06f));
            }

            Eyes.Paint(clay, pose.Face);
        });
        clay.In(Clay.Turn(new Vector3(0, 0, pose.Sway * 4)), () =>
        {
            clay.Part().Ball(House, new Vector3(0, 0.32f, -0.1f), new Vector3(0.19f, 0.23f, 0.23f));
            clay.Part().Ring(Roof, new Vector3(0, 0.31f, -0.1f), 0.2f, 0.035f, turn: new Vector3(0, 0, 90));
            clay.Part().Limb(Roof, new Vector3(0, 0.48f, -0.1f), new Vector3(0, 0.74f, -0.12f), 0.15f, 0.012f);
            clay.Part().Box(House, new Vector3(0.1f, 0.66f, -0.16f), new Vector3(0.035f, 0.07f, 0.035f), 0.01f);
            clay.Part().Disc(Window, new Vector3(0, 0.36f, 0.125f), 0.055f, 0.014f, 0.008f, turn: new Vector3(90, 0, 0));
        });
    }
}
