using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>It shows you somebody who is just about to hit you.</summary>
internal sealed class LookingGlass() : Figure("enemy_47")
{
    private static readonly Material Frame = new(Palette.Parse("#E8B84A")) { Metal = 0.6f };
    private static readonly Material Glass = new(Palette.Parse("#8FE0EE")) { Gloss = 1, Glow = 0.15f, Shade = Palette.Parse("#4A7AB8") };
    private static readonly Material Gem = new(Palette.Parse("#E0507A")) { Gloss = 0.9f };
    private static readonly Eyes Eyes = new(0.075f, 0.42f, 0.05f) { Size = 0.042f, Iris = new Material(Palette.Parse("#2E5AA0")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Floating();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean - 8, pose.Sway * 10, pose.Sway * 4)), () =>
    {
        clay.Part().Ball(Glass, new Vector3(0, 0.42f, 0), new Vector3(0.2f, 0.25f, 0.05f));
        Eyes.Paint(clay, pose.Face);
        for (var i = 0; i < 16; i++)
        {
            var (from, to) = (Rim(i), Rim(i + 1));
            clay.Part().Limb(Frame, from, to, 0.034f, 0.034f);
        }

        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Chain(Frame, [(new Vector3(side * 0.08f, 0.7f, 0), 0.03f), (new Vector3(side * 0.2f, 0.76f, 0), 0.028f), (new Vector3(side * 0.23f, 0.68f, 0), 0.014f)], 0.015f);
            clay.Part().Limb(Frame, new Vector3(side * 0.2f, 0.3f, 0), new Vector3(side * (0.32f + pose.Open * 0.05f), 0.24f + pose.Arms.Left * 0.001f, 0.06f), 0.03f, 0.04f);
        }

        clay.Part().Ball(Gem, new Vector3(0, 0.72f, 0.02f), 0.045f);
        clay.Part().Limb(Frame, new Vector3(0, 0.14f, 0), new Vector3(0, -0.02f, 0), 0.035f, 0.026f);
        clay.Part().Ball(Frame, new Vector3(0, -0.03f, 0), 0.045f);
    });

    private static Vector3 Rim(int step)
    {
        var (sin, cos) = MathF.SinCos(step * MathF.Tau / 16);
        return new Vector3(sin * 0.205f, 0.42f + cos * 0.255f, 0);
    }
}
