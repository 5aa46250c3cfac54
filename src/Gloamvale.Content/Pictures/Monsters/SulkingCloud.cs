using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>It rains on parades, preferably yours.</summary>
internal sealed class SulkingCloud() : Figure("enemy_41")
{
    private static readonly Material Mist = new(Palette.Parse("#AEB9DC")) { Gloss = 0.05f, Shade = Palette.Parse("#5E62A0") };
    private static readonly Material Bolt = new(Palette.Parse("#FFE14A")) { Glow = 0.8f };
    private static readonly Material Rain = new(Palette.Parse("#7FD0FF")) { Gloss = 0.7f };
    private static readonly Eyes Eyes = new(0.1f, 0.36f, 0.215f) { Size = 0.045f, Iris = new Material(Palette.Parse("#5A6AC0")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Floating();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean * 0.5f, 0, pose.Sway * 3)), () =>
    {
        clay.Part().Ball(Mist, new Vector3(0, 0.35f, 0), new Vector3(0.24f, 0.18f, 0.21f));
        foreach (var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)[(-0.23f, 0.31f, 0, 0.13f), (0.24f, 0.32f, -0.01f, 0.14f), (-0.12f, 0.48f, -0.03f, 0.14f), (0.09f, 0.52f, -0.04f, 0.15f), (0, 0.28f, -0.16f, 0.15f)])
        {
            clay.Ball(Mist, new Vector3(x, y + pose.Flap * 0.01f, z), size, 0.035f);
        }

        Eyes.Paint(clay, pose.Face);
        for (var i = 0; i < 4; i++)
        {
            var fall = (pose.Turn * 2 + i * 0.37f) % 1;
            clay.Part().Limb(Rain, new Vector3(-0.2f + i * 0.13f, 0.17f - fall * 0.15f, 0.02f), new Vector3(-0.2f + i * 0.13f, 0.22f - fall * 0.15f, 0.02f), 0.02f, 0.004f);
        }

        if (pose.Open > 0.3f)
        {
            clay.Part().Limb(Bolt, new Vector3(0.05f, 0.22f, 0.12f), new Vector3(-0.04f, 0.1f, 0.14f), 0.03f, 0.024f);
            clay.Part().Limb(Bolt, new Vector3(-0.04f, 0.11f, 0.14f), new Vector3(0.05f, 0.1f, 0.15f), 0.022f, 0.022f);
            clay.Part().Limb(Bolt, new Vector3(0.04f, 0.1f, 0.15f), new Vector3(-0.05f, -0.05f, 0.16f), 0.024f, 0.003f);
        }
    });
}
