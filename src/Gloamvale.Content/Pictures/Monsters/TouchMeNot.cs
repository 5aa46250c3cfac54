using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A flower in a pot, with a seed pod on either side that it holds up like a boxer's gloves.</summary>
internal sealed class TouchMeNot() : Figure("enemy_73")
{
    private static readonly Material Pot = new(Palette.Parse("#D9824E")) { Gloss = 0.1f };
    private static readonly Material Stalk = new(Palette.Parse("#4DB357")) { Gloss = 0.25f };
    private static readonly Material Pod = new(Palette.Parse("#B4DC52")) { Gloss = 0.5f };
    private static readonly Material Petal = new(Palette.Parse("#F2508A")) { Gloss = 0.2f };
    private static readonly Material Heart = new(Palette.Parse("#FFE08A")) { Gloss = 0.15f };
    private static readonly Eyes Eyes = new(0.062f, 0.01f, 0.12f) { Size = 0.034f };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose)
    {
        clay.Part().Disc(Pot, new Vector3(0, 0.07f, 0), 0.14f, 0.07f, 0.02f);
        clay.Part().Disc(Pot, new Vector3(0, 0.16f, 0), 0.18f, 0.035f, 0.02f);
        var head = new Vector3(pose.Sway * 0.03f, 0.58f, pose.Lean * 0.006f);
        clay.Part().Limb(Stalk, new Vector3(0, 0.18f, 0), head, 0.04f, 0.035f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var glove = new Vector3(side * (0.29f - pose.Open * 0.15f), 0.34f + side * pose.Sway * 0.03f, 0.12f + pose.Open * 0.26f);
            clay.Part().Chain(Stalk, [(new Vector3(0, 0.28f, 0), 0.028f), (new Vector3(side * 0.2f, 0.24f, 0.02f), 0.024f), (glove, 0.024f)], 0.02f);
            clay.Part().Ball(Pod, glove, new Vector3(0.085f, 0.1f, 0.095f));
        }

        clay.In(Clay.Turn(new Vector3(pose.Lean - 16, 0, pose.Sway * 5)) * Matrix4x4.CreateTranslation(head), () =>
        {
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
                clay.Part().Ball(Petal, new Vector3(sin * 0.18f, cos * 0.18f, -0.02f), new Vector3(0.085f, 0.085f, 0.05f));
            }

            clay.Part().Ball(Heart, Vector3.Zero, new Vector3(0.155f, 0.15f, 0.13f));
            Eyes.Paint(clay, pose.Face);
        });
    }
}
