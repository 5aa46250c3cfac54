using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A book that would rather read you.</summary>
internal sealed class Almanac() : Figure("enemy_25")
{
    private static readonly Material Cover = new(Palette.Parse("#3F6FB8")) { Gloss = 0.2f };
    private static readonly Material Pages = new(Palette.Parse("#FFF3D6")) { Gloss = 0 };
    private static readonly Material Gilt = new(Palette.Parse("#F0C04A")) { Metal = 0.6f };
    private static readonly Material Ribbon = new(Palette.Parse("#E2506A")) { Gloss = 0.2f };
    private static readonly Material Throat = new(Palette.Parse("#5A1E44"));
    private static readonly Eyes Eyes = new(0.1f, 0.44f, 0.1f) { Size = 0.045f, Iris = new Material(Palette.Parse("#5AC7E0")) { Flat = true }, Mouth = false };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Flying();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean * 0.8f, 0, pose.Sway * 4)), () =>
    {
        var gap = 8 + pose.Open * 34;
        clay.In(Clay.Turn(new Vector3(gap * 0.35f, 0, 0)) * Matrix4x4.CreateTranslation(0, 0.2f, -0.12f), () =>
        {
            clay.Part().Box(Cover, new Vector3(0, -0.035f, 0.17f), new Vector3(0.25f, 0.022f, 0.19f), 0.015f);
            clay.Part().Box(Pages, new Vector3(0, 0.015f, 0.165f), new Vector3(0.225f, 0.04f, 0.17f), 0.015f);
            clay.Paint(() => clay.Box(Throat, new Vector3(0, 0.055f, 0.17f), new Vector3(0.17f, 0.03f, 0.13f), 0.02f));
            for (var i = 0; i < 5; i++)
            {
                clay.Part().Limb(Pages, new Vector3(-0.16f + i * 0.08f, 0.04f, 0.32f), new Vector3(-0.16f + i * 0.08f, 0.105f, 0.325f), 0.028f, 0.004f);
            }
        });
        clay.In(Clay.Turn(new Vector3(-gap, 0, 0)) * Matrix4x4.CreateTranslation(0, 0.27f, -0.12f), () =>
        {
            clay.Part().Box(Pages, new Vector3(0, 0.03f, 0.165f), new Vector3(0.225f, 0.04f, 0.17f), 0.015f);
            clay.Part().Box(Cover, new Vector3(0, 0.085f, 0.17f), new Vector3(0.25f, 0.022f, 0.19f), 0.015f);
            clay.Part().Ball(Cover, new Vector3(0, 0.13f, 0.12f), new Vector3(0.2f, 0.1f, 0.1f), 0.03f);
            clay.In(Matrix4x4.CreateTranslation(0, -0.29f, 0.13f), () => Eyes.Paint(clay, pose.Face));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Box(Gilt, new Vector3(side * 0.22f, 0.09f, 0.33f), new Vector3(0.035f, 0.03f, 0.035f), 0.01f);
            }
        });
        clay.Part().Chain(Ribbon, [(new Vector3(0.05f, 0.22f, -0.14f), 0.025f), (new Vector3(0.07f + pose.Sway * 0.04f, 0.1f, -0.24f), 0.028f), (new Vector3(0.05f - pose.Sway * 0.05f, 0, -0.26f), 0.014f)], 0.01f);
    });
}
