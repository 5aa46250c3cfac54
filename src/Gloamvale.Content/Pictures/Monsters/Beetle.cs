using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Low, broad and led by its horn.</summary>
internal sealed class Beetle() : Figure("enemy_07")
{
    private static readonly Material Shell = new(Palette.Parse("#3E7BD6")) { Gloss = 0.9f, Shade = Palette.Parse("#273A8E") };
    private static readonly Material Belly = new(Palette.Parse("#4B3F6E")) { Gloss = 0.3f };
    private static readonly Material Horn = new(Palette.Parse("#FFC857")) { Gloss = 0.6f };
    private static readonly Eyes Eyes = new(0.085f, 0.13f, 0.4f) { Size = 0.036f, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Crawling();

    public override void Shape(Clay clay, Pose pose)
    {
        for (var leg = 0; leg < 3; leg++)
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // Neighbouring legs, and opposite ones, step by turns.
                var (swing, lift) = MathF.SinCos((pose.Turn + (leg + (side > 0 ? 1 : 0)) % 2 * 0.5f) * MathF.Tau);
                var foot = new Vector3(side * 0.4f, 0.01f + MathF.Max(0, lift) * 0.05f, (leg - 1) * 0.2f + swing * 0.06f);
                clay.Part().Chain(Belly, [(new Vector3(side * 0.2f, 0.13f, (leg - 1) * 0.13f), 0.035f), (new Vector3(side * 0.34f, 0.16f, (leg - 1) * 0.18f), 0.032f), (foot, 0.022f)], 0.01f);
            }
        }

        clay.In(Clay.Turn(new Vector3(pose.Lean, pose.Twist, 0)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Ball(Shell, new Vector3(0, 0.19f, -0.08f), new Vector3(0.3f, 0.2f, 0.32f));
            clay.Carve(() => clay.Box(Belly, new Vector3(0, 0.42f, -0.2f), new Vector3(0.008f, 0.2f, 0.3f), 0));
            clay.Part().Ball(Belly, new Vector3(0, 0.15f, 0.22f), new Vector3(0.2f, 0.13f, 0.16f));
            Eyes.Paint(clay, pose.Face);
            clay.Part().Chain(Horn, [(new Vector3(0, 0.2f, 0.3f), 0.06f), (new Vector3(0, 0.27f, 0.45f), 0.045f), (new Vector3(0, 0.46f, 0.5f), 0.03f)], 0.03f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Limb(Horn, new Vector3(0, 0.42f, 0.49f), new Vector3(side * 0.09f, 0.53f, 0.48f), 0.03f, 0.008f, 0.02f);
            }
        });
    }
}
