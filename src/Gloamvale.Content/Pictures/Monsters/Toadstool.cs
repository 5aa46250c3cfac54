using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A cap twice as wide as what stands under it.</summary>
internal sealed class Toadstool() : Figure("enemy_06")
{
    private static readonly Material Cap = new(Palette.Parse("#EF5350")) { Gloss = 0.45f };
    private static readonly Material Spot = new(Palette.Parse("#FFF2D6")) { Gloss = 0.1f };
    private static readonly Material Stem = new(Palette.Parse("#FFE9C9")) { Gloss = 0.05f, Shade = Palette.Parse("#C79AA0") };
    private static readonly Eyes Eyes = new(0.08f, 0.185f, 0.16f) { Size = 0.04f, Iris = new Material(Palette.Parse("#B0486A")) { Flat = true }, Blush = new Material(Palette.Parse("#FFA99A")) { Gloss = 0 } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose)
    {
        clay.Part().Limb(Stem, new Vector3(0, 0.14f, 0), new Vector3(0, 0.32f, 0), 0.185f, 0.14f);
        Eyes.Paint(clay, pose.Face);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ball(Stem, new Vector3(side * 0.09f, 0.03f, 0.06f), new Vector3(0.07f, 0.04f, 0.09f));
        }

        clay.In(Clay.Turn(new Vector3(-19 + pose.Lean * 0.4f, 0, pose.Sway * 5)) * Matrix4x4.CreateTranslation(0, 0.4f, -0.04f), () =>
        {
            clay.Part().Ball(Cap, new Vector3(0, 0.03f, 0), new Vector3(0.39f, 0.27f, 0.37f));
            clay.Carve(() => clay.Ball(Spot, new Vector3(0, -0.2f, 0), new Vector3(0.46f, 0.22f, 0.44f), 0.03f));
            clay.Paint(() =>
            {
                foreach (var (turn, high, size) in (ReadOnlySpan<(float, float, float)>)[(0.3f, 0.2f, 0.075f), (1.7f, 0.14f, 0.085f), (2.9f, 0.2f, 0.07f), (4.0f, 0.13f, 0.08f), (5.2f, 0.19f, 0.085f), (0, 0.3f, 0.075f)])
                {
                    var (sin, cos) = MathF.SinCos(turn);
                    var reach = high > 0.29f ? 0 : 0.3f;
                    clay.Ball(Spot, new Vector3(sin * reach, high, cos * reach), size);
                }
            });
        });
    }
}
