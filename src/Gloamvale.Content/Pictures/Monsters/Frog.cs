using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Wide mouth, wide throat, and room for whatever you were about to pick up.</summary>
internal sealed class Frog() : Figure("enemy_22")
{
    private static readonly Material Skin = new(Palette.Parse("#4FB6A6")) { Gloss = 0.7f, Shade = Palette.Parse("#2C6F86") };
    private static readonly Material Throat = new(Palette.Parse("#FFF0B8")) { Gloss = 0.3f };
    private static readonly Material Tongue = new(Palette.Parse("#F2698C")) { Gloss = 0.7f };
    private static readonly Material Lily = new(Palette.Parse("#8FD85C")) { Gloss = 0.2f };
    private static readonly Eyes Eyes = new(0.145f, 0.385f, 0.14f) { Size = 0.042f, Tallness = 1.25f, Iris = new Material(Palette.Parse("#F2B63A")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ball(Skin, new Vector3(side * 0.27f, 0.1f, -0.08f), new Vector3(0.09f, 0.1f, 0.15f));
            clay.Part().Ball(Throat, new Vector3(side * 0.27f, 0.025f, 0.1f), new Vector3(0.07f, 0.025f, 0.09f));
        }

        clay.Part().Ball(Skin, new Vector3(0, 0.19f, -0.01f), new Vector3(0.28f, 0.18f, 0.23f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Ball(Skin, new Vector3(side * 0.145f, 0.37f, 0.07f), new Vector3(0.085f, 0.085f, 0.08f), 0.02f);
        }

        Eyes.Paint(clay, pose.Face);
        clay.Paint(() => clay.Ball(Throat, new Vector3(0, 0.11f, 0.19f), new Vector3(0.21f, 0.1f, 0.12f)));
        clay.Carve(() => clay.Ball(Tongue, new Vector3(0, 0.19f, 0.24f), new Vector3(0.19f, 0.008f + pose.Open * 0.045f, 0.09f)));
        if (pose.Open > 0.5f)
        {
            clay.Part().Limb(Tongue, new Vector3(0, 0.18f, 0.16f), new Vector3(0, 0.16f, 0.34f + pose.Open * 0.12f), 0.035f, 0.045f);
        }

        clay.Part().Disc(Lily, new Vector3(0.02f, 0.4f, -0.07f), 0.13f, 0.014f, 0.01f, turn: new Vector3(-10, 0, pose.Sway * 5 - 6));
    }
}
