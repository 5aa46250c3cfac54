using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A cube of jelly that keeps its suppers where everybody can see them.</summary>
internal sealed class LarderCube() : Figure("enemy_30")
{
    private static readonly Material Jelly = new(Palette.Parse("#B9E86A")) { Gloss = 0.9f, Shade = Palette.Parse("#5C9C5A") };
    private static readonly Material Deep = new(Palette.Parse("#86BE52")) { Gloss = 0.2f };
    private static readonly Material Bone = new(Palette.Parse("#FFF7E4")) { Gloss = 0.1f };
    private static readonly Eyes Eyes = new(0.1f, 0.28f, 0.25f) { Size = 0.045f, Iris = new Material(Palette.Parse("#5A8A2E")) { Flat = true }, Blush = new Material(Palette.Parse("#F2D26A")) { Gloss = 0 } };

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.Hopping(), CreatureMotions.Eat()];

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(0, pose.Sway * 3, 0)), () =>
    {
        clay.Part().Box(Jelly, new Vector3(0, 0.26f, 0), new Vector3(0.26f, 0.25f, 0.25f), 0.07f);
        clay.Paint(() =>
        {
            // What lies inside shows through the front and the top.
            clay.Box(Deep, new Vector3(0, 0.27f, 0), new Vector3(0.2f, 0.3f, 0.19f), 0.05f);
            clay.Box(Deep, new Vector3(0, 0.26f, 0), new Vector3(0.2f, 0.19f, 0.3f), 0.05f);
        });
        Eyes.Paint(clay, pose.Face);
        clay.In(Clay.Turn(new Vector3(20, 0, 28 + pose.Sway * 5)) * Matrix4x4.CreateTranslation(0.06f, 0.53f, -0.05f), () =>
        {
            clay.Part().Limb(Bone, new Vector3(-0.1f, 0, 0), new Vector3(0.1f, 0, 0), 0.026f, 0.026f);
            foreach (var end in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Ball(Bone, new Vector3(end * 0.12f, 0.026f, 0), 0.036f, 0.01f);
                clay.Ball(Bone, new Vector3(end * 0.12f, -0.026f, 0), 0.036f, 0.01f);
            }
        });
    });
}
