using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A mountain of jelly that covers four cells and believes in its crown.</summary>
internal sealed class SlimeKing() : Figure("enemy_69")
{
    private static readonly Material Jelly = new(Palette.Parse("#5FB4F2")) { Gloss = 0.85f, Shade = Palette.Parse("#3457B4") };
    private static readonly Material Fur = new(Palette.Parse("#FFF8EC")) { Gloss = 0 };
    private static readonly Material Velvet = new(Palette.Parse("#D8405E")) { Gloss = 0.1f };
    private static readonly Eyes Eyes = new(0.105f, 0.2f, 0.25f) { Size = 0.038f, Tallness = 1.8f, Iris = new Material(Palette.Parse("#3A6ACB")) { Flat = true }, Mouth = false };

    // Drawn as finely as the small ones, it would need a texture four times as large.
    public override float PixelsPerCell => 72;

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping(hit: 10, spell: 104);

    public override void Shape(Clay clay, Pose pose) => clay.In(Matrix4x4.CreateScale(2.35f), () =>
    {
        clay.Part().Ball(Jelly, new Vector3(0, 0.19f, 0), new Vector3(0.32f, 0.21f, 0.29f));
        clay.Ball(Jelly, new Vector3(0, 0.07f, 0), new Vector3(0.38f, 0.085f, 0.35f), 0.1f);
        Eyes.Paint(clay, pose.Face);
        // A moustache does for a mouth until the real one opens.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Chain(Fur, [(new Vector3(side * 0.02f, 0.115f, 0.305f), 0.028f), (new Vector3(side * 0.1f, 0.1f, 0.3f), 0.03f), (new Vector3(side * 0.19f, 0.14f + pose.Open * 0.02f, 0.26f), 0.006f)], 0.01f);
        }

        clay.Paint(() => clay.Ball(Velvet, new Vector3(0, 0.065f, 0.3f), new Vector3(0.055f, 0.01f + pose.Open * 0.03f, 0.1f)));
        clay.In(Matrix4x4.CreateTranslation(0, -0.43f, 0.04f) * Matrix4x4.CreateScale(0.78f) * Clay.Turn(new Vector3(0, 0, pose.Sway * 5)) * Matrix4x4.CreateTranslation(pose.Sway * 0.01f, 0.42f, 0), () =>
        {
            Things.Hats.All[5](clay);
            clay.Part().Ball(Velvet, new Vector3(0, 0.52f, -0.04f), new Vector3(0.17f, 0.11f, 0.17f));
        });
    });
}
