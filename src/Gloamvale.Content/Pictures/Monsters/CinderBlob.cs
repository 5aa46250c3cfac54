using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Hit it, and there are two of them, both offended.</summary>
internal sealed class CinderBlob() : Figure("enemy_49")
{
    private static readonly Material Crust = new(Palette.Parse("#5A3A4E")) { Gloss = 0.1f };
    private static readonly Material Lava = new(Palette.Parse("#FF8A3A")) { Glow = 0.7f, Shade = Palette.Parse("#D8402E") };
    private static readonly Eyes Eyes = new(0.105f, 0.22f, 0.255f) { Size = 0.048f, Iris = new Material(Palette.Parse("#A8322A")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose)
    {
        clay.Part().Ball(Lava, new Vector3(0, 0.19f, 0), new Vector3(0.3f, 0.21f, 0.28f));
        clay.Ball(Lava, new Vector3(0, 0.06f, 0), new Vector3(0.35f, 0.07f, 0.32f), 0.08f);
        Eyes.Paint(clay, pose.Face);
        foreach (var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)[(0, 0.38f, -0.02f, 0.15f), (-0.2f, 0.31f, -0.08f, 0.12f), (0.21f, 0.29f, -0.06f, 0.12f), (0.08f, 0.25f, -0.24f, 0.14f), (-0.16f, 0.17f, -0.23f, 0.11f), (0.27f, 0.11f, 0.1f, 0.08f), (-0.28f, 0.12f, 0.08f, 0.08f)])
        {
            clay.Part().Box(Crust, new Vector3(x, y, z), new Vector3(size, size * 0.42f, size * 0.85f), size * 0.35f, turn: new Vector3(z * 120, x * 90, -x * 150));
        }

        for (var i = 0; i < 3; i++)
        {
            var flicker = 0.08f + MathF.Abs(pose.Sway + i * 0.4f - 0.4f) * 0.05f + pose.Open * 0.08f;
            clay.Part().Limb(Lava, new Vector3(-0.08f + i * 0.08f, 0.42f, -0.03f), new Vector3(-0.1f + i * 0.1f, 0.46f + flicker, -0.05f), 0.045f, 0.006f);
        }
    }
}
