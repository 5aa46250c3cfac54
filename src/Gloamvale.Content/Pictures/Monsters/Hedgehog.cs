using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A ball of opinions, every one of them pointed.</summary>
internal sealed class Hedgehog() : Figure("enemy_23")
{
    private static readonly Material Face = new(Palette.Parse("#F7D9AE")) { Gloss = 0.05f };
    private static readonly Material Spines = new(Palette.Parse("#7C5A86")) { Gloss = 0.2f };
    private static readonly Material Tips = new(Palette.Parse("#F6E6FF")) { Gloss = 0.3f };
    private static readonly Material Nose = new(Palette.Parse("#2C2140")) { Gloss = 0.8f };
    private static readonly Eyes Eyes = new(0.085f, 0.22f, 0.2f) { Size = 0.036f, Iris = new Material(Palette.Parse("#B0703A")) { Flat = true }, Blush = new Material(Palette.Parse("#F79A9A")) { Gloss = 0 }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Rolling();

    public override void Shape(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ball(Face, new Vector3(side * 0.1f, 0.03f, 0.08f + pose.Legs.Left * side * 0.001f), new Vector3(0.05f, 0.035f, 0.07f));
        }

        clay.In(Clay.Turn(new Vector3(pose.Lean, pose.Twist, pose.HeadTilt)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Ball(Spines, new Vector3(0, 0.25f, -0.04f), new Vector3(0.23f, 0.22f, 0.23f));
            for (var ring = 0; ring < 4; ring++)
            {
                for (var i = 0; i < 9; i++)
                {
                    // From the brow over the back, each row a little turned against the last.
                    var (sin, cos) = MathF.SinCos(MathF.PI * (i + ring % 2 * 0.5f) / 8.5f);
                    var (up, back) = MathF.SinCos(1.75f + ring * 0.42f);
                    var way = Vector3.Normalize(new Vector3(cos, sin * up, sin * back + 0.02f));
                    clay.Part().Limb(i % 3 == 0 ? Tips : Spines, new Vector3(0, 0.25f, -0.04f) + way * 0.19f, new Vector3(0, 0.25f, -0.04f) + way * 0.37f, 0.045f, 0.004f);
                }
            }

            clay.Part().Ball(Face, new Vector3(0, 0.2f, 0.08f), new Vector3(0.17f, 0.15f, 0.15f));
            clay.Limb(Face, new Vector3(0, 0.17f, 0.19f), new Vector3(0, 0.16f, 0.3f), 0.06f, 0.028f, 0.04f);
            Eyes.Paint(clay, pose.Face);
            clay.Part().Ball(Nose, new Vector3(0, 0.17f, 0.325f), 0.03f);
        });
    }
}
