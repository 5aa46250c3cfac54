using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>The king's mother: a tall moulded jelly with a bun, pearls and spectacles. She sits up straight.</summary>
internal sealed class SlimeDowager() : Figure("enemy_71")
{
    private const int Flutes = 10;
    private const int Pearls = 16;

    private static readonly Material Jelly = new(Palette.Parse("#E27CB8")) { Gloss = 0.85f, Shade = Palette.Parse("#8E3A94") };
    private static readonly Material Hair = new(Palette.Parse("#EDE8F8")) { Gloss = 0.1f };
    private static readonly Material Pearl = new(Palette.Parse("#FFF8EC")) { Gloss = 0.9f };
    private static readonly Material Gold = new(Palette.Parse("#F0BE48")) { Gloss = 0.7f };
    private static readonly Eyes Eyes = new(0.085f, 0.33f, 0.2f) { Size = 0.03f, Tallness = 1.3f, Iris = new Material(Palette.Parse("#6A2A7A")) { Flat = true } };

    // Drawn as finely as the small ones, it would need a texture four times as large.
    public override float PixelsPerCell => 72;

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping(hit: 10, spell: 104);

    public override void Shape(Clay clay, Pose pose) => clay.In(Matrix4x4.CreateScale(2.35f), () =>
    {
        clay.Part().Ball(Jelly, new Vector3(0, 0.3f, 0), new Vector3(0.235f, 0.22f, 0.215f));
        for (var i = 0; i < Flutes; i++)
        {
            clay.Ball(Jelly, Around(i, Flutes, 0.25f, 0.07f), new Vector3(0.115f, 0.09f, 0.115f), 0.05f);
        }

        Eyes.Paint(clay, pose.Face);
        clay.Part();
        for (var i = 0; i < Pearls; i++)
        {
            clay.Ball(Pearl, Around(i, Pearls, 0.24f, 0.185f), 0.034f);
        }

        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ring(Gold, new Vector3(side * 0.085f, 0.33f, 0.215f), 0.066f, 0.009f, turn: new Vector3(80, 0, 0));
            clay.Part().Ball(Hair, new Vector3(side * 0.11f, 0.47f, -0.03f), new Vector3(0.14f, 0.085f, 0.16f), turn: new Vector3(0, 0, side * -28));
        }

        var bun = new Vector3(pose.Sway * 0.015f, 0.61f, -0.06f);
        clay.Part().Ball(Hair, bun, 0.105f);
        clay.Part().Limb(Gold, bun + new Vector3(-0.17f, -0.02f, 0), bun + new Vector3(0.17f, 0.08f, 0), 0.008f, 0.02f);
    });

    private static Vector3 Around(int index, int count, float radius, float height)
    {
        var (sin, cos) = MathF.SinCos(index * MathF.Tau / count);
        return new Vector3(sin * radius, height, cos * radius * 0.92f);
    }
}
