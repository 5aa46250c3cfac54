using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Two lobes with long lashes, wide open until something walks in between.</summary>
internal sealed class Snapper() : Figure("enemy_08")
{
    private static readonly Material Leaf = new(Palette.Parse("#4DB357")) { Gloss = 0.25f };
    private static readonly Material Lobe = new(Palette.Parse("#A5D34E")) { Gloss = 0.4f };
    private static readonly Material Inside = new(Palette.Parse("#F0568C")) { Gloss = 0.5f };
    private static readonly Material Lash = new(Palette.Parse("#FFF3B8"));
    private static readonly Material Bud = new(Palette.Parse("#FFB84A")) { Gloss = 0.4f };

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
        var gape = pose.Face == Face.Asleep ? 8 : 42 - pose.Open * 32 + MathF.Abs(pose.Sway) * 6;
        clay.At(head, () =>
        {
            foreach (var lobe in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.In(Clay.Turn(new Vector3(-lobe * gape - 14, 0, 0)) * Matrix4x4.CreateTranslation(0, lobe * 0.02f, -0.02f), () => ShapeLobe(clay, lobe));
            }

            clay.Part().Ball(Bud, new Vector3(0, 0, -0.06f), 0.07f);
        });
    }

    // Hinged at the origin, opening towards z.
    private static void ShapeLobe(Clay clay, float up)
    {
        clay.Part().Ball(Lobe, new Vector3(0, up * 0.03f, 0.17f), new Vector3(0.25f, 0.1f, 0.21f));
        clay.Carve(() => clay.Ball(Inside, new Vector3(0, -up * 0.05f, 0.18f), new Vector3(0.22f, 0.1f, 0.18f)));
        for (var i = -3; i <= 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.42f);
            clay.Part().Limb(Lash, new Vector3(sin * 0.24f, 0, 0.17f + cos * 0.2f), new Vector3(sin * 0.33f, -up * 0.07f, 0.17f + cos * 0.3f), 0.02f, 0.006f);
        }
    }
}
