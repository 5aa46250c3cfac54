using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A jellyfish of the caves whose touch mends its friends.</summary>
internal sealed class Healer() : Figure("enemy_72")
{
    private static readonly Material Bell = new(Palette.Parse("#FFB5DA")) { Gloss = 0.8f, Glow = 0.1f, Shade = Palette.Parse("#B469C8") };
    private static readonly Material Frill = new(Palette.Parse("#FFF1F8")) { Gloss = 0.2f };
    private static readonly Material Halo = new(Palette.Parse("#FFE27A")) { Glow = 0.7f };
    private static readonly Eyes Eyes = new(0.09f, 0.475f, 0.235f) { Size = 0.042f, Iris = new Material(Palette.Parse("#C0509A")) { Flat = true }, Blush = new Material(Palette.Parse("#FF8FB0")) { Gloss = 0 } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Floating();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean * 0.5f + pose.Nod, 0, pose.Sway * 4)), () =>
    {
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.26f);
            var wave = MathF.Sin((pose.Turn + i / 3f) * MathF.Tau) * 0.035f;
            clay.Part().Chain(i % 2 == 0 ? Frill : Bell,
            [
                (new Vector3(sin * 0.14f, 0.33f, cos * 0.14f), 0.04f), (new Vector3(sin * 0.17f + wave, 0.2f, cos * 0.17f), 0.032f),
                (new Vector3(sin * 0.14f - wave, 0.08f, cos * 0.14f), 0.028f), (new Vector3(sin * 0.2f + wave, 0.0f, cos * 0.2f), 0.014f),
            ], 0.02f);
        }
        var pulse = 1 + pose.Flap * 0.04f;
        clay.Part().Ball(Bell, new Vector3(0, 0.43f, 0), new Vector3(0.28f * pulse, 0.23f / pulse, 0.27f * pulse));
        clay.Carve(() => clay.Ball(Frill, new Vector3(0, 0.22f, 0), new Vector3(0.3f, 0.13f, 0.3f), 0.03f));
        Eyes.Paint(clay, pose.Face);
        clay.Part().Ring(Frill, new Vector3(0, 0.325f, 0), 0.25f * pulse, 0.035f);
        clay.Part().Ring(Halo, new Vector3(0, 0.78f, -0.02f), 0.13f, 0.022f, turn: new Vector3(12, 0, 0));
    });
}
