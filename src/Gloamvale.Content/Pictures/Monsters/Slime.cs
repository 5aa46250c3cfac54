using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A drop of mint jelly with a sprout on top.</summary>
internal sealed class Slime() : Figure("enemy_00")
{
    private static readonly Material Jelly = new(Palette.Parse("#6FE3A4")) { Gloss = 0.85f, Shade = Palette.Parse("#2E9C8A") };
    private static readonly Material Leaf = new(Palette.Parse("#3FAE4E")) { Gloss = 0.3f };
    private static readonly Eyes Eyes = new(0.105f, 0.225f, 0.24f) { Size = 0.05f, Iris = new Material(Palette.Parse("#2F8F7C")) { Flat = true }, Blush = new Material(Palette.Parse("#FFB0A8")) { Gloss = 0 } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose)
    {
        clay.Part().Ball(Jelly, new Vector3(0, 0.18f, 0), new Vector3(0.3f, 0.2f, 0.28f));
        clay.Ball(Jelly, new Vector3(0, 0.07f, 0), new Vector3(0.34f, 0.08f, 0.32f), 0.1f);
        clay.Limb(Jelly, new Vector3(0, 0.3f, 0), new Vector3(pose.Sway * 0.03f, 0.48f, 0), 0.13f, 0.02f, 0.12f);
        Eyes.Paint(clay, pose.Face);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Ball(Leaf, new Vector3(pose.Sway * 0.04f + side * 0.075f, 0.55f, 0), new Vector3(0.085f, 0.022f, 0.045f), turn: new Vector3(0, 0, side * 28));
        }
    }
}
