using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A bed sheet with a grudge.</summary>
internal sealed class Ghost() : Figure("enemy_42")
{
    private static readonly Material Sheet = new(Palette.Parse("#EAF1FF")) { Gloss = 0.1f, Glow = 0.15f, Shade = Palette.Parse("#8F9BE0"), Opacity = 0.93f };
    private static readonly Material Mouth = new(Palette.Parse("#3A2A66")) { Flat = true };
    private static readonly Eyes Eyes = new(0.09f, 0.47f, 0.2f) { Size = 0.046f, Tallness = 1.5f, Iris = new Material(Palette.Parse("#7A6CE8")) { Flat = true }, Blush = new Material(Palette.Parse("#C9B4FF")) { Gloss = 0 }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Floating();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean * 0.6f + pose.Nod, 0, pose.Sway * 3)), () =>
    {
        clay.Part().Ball(Sheet, new Vector3(0, 0.44f, 0), new Vector3(0.24f, 0.25f, 0.22f));
        clay.Chain(Sheet,
        [
            (new Vector3(0, 0.38f, -0.01f), 0.22f), (new Vector3(pose.Sway * 0.03f, 0.2f, -0.05f), 0.15f),
            (new Vector3(pose.Sway * 0.09f, 0.08f, -0.13f), 0.08f), (new Vector3(pose.Sway * 0.17f, 0.05f, -0.26f), 0.015f),
        ], 0.08f);
        clay.Limb(Sheet, new Vector3(0, 0.62f, 0), new Vector3(-pose.Sway * 0.06f, 0.76f, -0.05f), 0.1f, 0.015f, 0.08f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var reach = pose.Arms.Right / 150;
            clay.Limb(Sheet, new Vector3(side * 0.18f, 0.36f, 0.05f), new Vector3(side * (0.33f - reach * 0.06f), 0.3f + reach * 0.24f + pose.Flap * side * 0.02f, 0.14f + reach * 0.1f), 0.07f, 0.04f, 0.05f);
        }
        Eyes.Paint(clay, pose.Face);
        clay.Paint(() => clay.Ball(Mouth, new Vector3(0, 0.36f, 0.2f), new Vector3(0.03f + pose.Open * 0.03f, 0.022f + pose.Open * 0.05f, 0.14f)));
    });
}
