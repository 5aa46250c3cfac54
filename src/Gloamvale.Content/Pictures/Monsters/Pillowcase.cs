using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>What went missing with the sheet: striped, stuffed, and hard to see.</summary>
internal sealed class Pillowcase() : Figure("enemy_43")
{
    private static readonly Material Linen = new(Palette.Parse("#FFEFF4")) { Gloss = 0.05f, Glow = 0.12f, Shade = Palette.Parse("#C79BD8"), Opacity = 0.93f };
    private static readonly Material Stripe = new(Palette.Parse("#F29DB8")) { Gloss = 0.05f };
    private static readonly Eyes Eyes = new(0.085f, 0.4f, 0.13f) { Size = 0.042f, Iris = new Material(Palette.Parse("#C85A8A")) { Flat = true }, Blush = new Material(Palette.Parse("#FFC0D0")) { Gloss = 0 } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Floating();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean * 0.6f + pose.Nod * 0.5f, 0, pose.Sway * 4)), () =>
    {
        clay.Part().Box(Linen, new Vector3(0, 0.38f, 0), new Vector3(0.25f, 0.2f, 0.13f), 0.12f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
        {
            clay.Limb(Linen, new Vector3(x * 0.19f, 0.38f + y * 0.14f, 0), new Vector3(x * 0.33f, 0.38f + y * 0.24f + pose.Flap * 0.015f * x, 0), 0.07f, 0.012f, 0.06f);
        }

        clay.Paint(() =>
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Box(Stripe, new Vector3(side * 0.21f, 0.38f, 0), new Vector3(0.014f, 0.4f, 0.3f), 0);
            }
        });
        Eyes.Paint(clay, pose.Face);
    });
}
