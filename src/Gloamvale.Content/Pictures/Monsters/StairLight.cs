using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A crystal on a brass saucer that glows all night, and stares.</summary>
internal sealed class StairLight() : Figure("enemy_51")
{
    private static readonly Material Glow = new(Palette.Parse("#FFD98A")) { Glow = 0.55f, Gloss = 0.9f, Shade = Palette.Parse("#E08A5A") };
    private static readonly Material Brass = new(Palette.Parse("#C98F3A")) { Metal = 0.7f };
    private static readonly Eyes Eyes = new(0.075f, 0.36f, 0.15f) { Size = 0.042f, Iris = new Material(Palette.Parse("#B8603A")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Floating();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean * 0.5f, 0, pose.Sway * 2)), () =>
    {
        clay.Part().Disc(Brass, new Vector3(0, 0.04f, 0), 0.3f, 0.022f, 0.016f);
        clay.Part().Ring(Brass, new Vector3(-0.33f, 0.07f, 0), 0.06f, 0.018f, turn: new Vector3(90, 0, 0));
        clay.Part().Limb(Brass, new Vector3(0, 0.05f, 0), new Vector3(0, 0.12f, 0), 0.1f, 0.06f);
        clay.Part().Crystal(Glow, new Vector3(0, 0.42f, 0), 0.2f, 0.32f, 6, 0.13f);
        Eyes.Paint(clay, pose.Face);
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(0.19f, 0.08f, 0.11f), (-0.17f, 0.1f, 0.09f), (0.03f, -0.2f, 0.12f)])
        {
            clay.Part().Crystal(Glow, new Vector3(x, 0.08f + size, z), size * 0.5f, size, 5, size * 0.4f, turn: new Vector3(z * 60, 0, -x * 90));
        }
    });
}
