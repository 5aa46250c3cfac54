using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Marching;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A bulb with teeth on a stem that never leaves its leaves.</summary>
internal sealed class Snapper() : Figure("enemy_08")
{
    private static readonly Material Leaf = new(Palette.Parse("#4DB357")) { Gloss = 0.25f };
    private static readonly Material Bulb = new(Palette.Parse("#D957A8")) { Gloss = 0.5f };
    private static readonly Material Lip = new(Palette.Parse("#FFD9EA")) { Gloss = 0.2f };
    private static readonly Material Throat = new(Palette.Parse("#5B1C4E")) { Gloss = 0 };
    private static readonly Material Tooth = new(Palette.Parse("#FFFBEF"));

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose)
    {
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + 0.3f);
            clay.Part().Chain(Leaf, [(new Vector3(0, 0.04f, 0), 0.06f), (new Vector3(sin * 0.2f, 0.12f, cos * 0.2f), 0.075f), (new Vector3(sin * 0.38f, 0.02f, cos * 0.38f), 0.012f)], 0.03f);
        }
        var head = new Vector3(pose.Sway * 0.05f, 0.5f, 0.06f + pose.Lean * 0.008f);
        clay.Part().Chain(Leaf, [(new Vector3(0, 0.05f, 0), 0.055f), (new Vector3(-pose.Sway * 0.04f, 0.25f, -0.09f), 0.045f), (head - new Vector3(0, 0.1f, 0.08f), 0.05f)], 0.03f);
        var gape = pose.Face == Face.Asleep ? 2 : 16 + pose.Open * 32;
        clay.At(head, () =>
        {
            foreach (var jaw in (ReadOnlySpan<float>)[-1, 1])
                clay.In(Clay.Turn(new Vector3(-jaw * gape - 12, 0, 0)), () =>
                {
                    clay.Part().Ball(Bulb, Vector3.Zero, new Vector3(0.24f, 0.2f, 0.25f));
                    clay.Carve(() => clay.Box(Throat, new Vector3(0, -jaw * 0.3f, 0), new Vector3(0.5f, 0.3f, 0.5f), 0));
                    clay.Paint(() => clay.Ball(Lip, new Vector3(0.1f * jaw, jaw * 0.17f, 0.1f), 0.05f));
                    clay.Part().Ring(Lip, new Vector3(0, jaw * 0.005f, 0), 0.232f, 0.026f);
                    for (var i = -2; i <= 2; i++)
                    {
                        var (sin, cos) = MathF.SinCos(i * 0.5f);
                        clay.Part().Limb(Tooth, new Vector3(sin * 0.21f, 0, cos * 0.215f), new Vector3(sin * 0.2f, -jaw * 0.085f, cos * 0.205f), 0.03f, 0.004f);
                    }
                });
        });
    }
}
