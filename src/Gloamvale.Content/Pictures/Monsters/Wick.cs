using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A candle that burns for nobody, and holds it against everybody.</summary>
internal sealed class Wick() : Figure("enemy_24")
{
    private static readonly Material Wax = new(Palette.Parse("#FFF3DD")) { Gloss = 0.5f, Shade = Palette.Parse("#D9A7C7") };
    private static readonly Material Flame = new(Palette.Parse("#FFB13E")) { Glow = 0.9f };
    private static readonly Material Core = new(Palette.Parse("#FFF6C8")) { Glow = 1 };
    private static readonly Material Brass = new(Palette.Parse("#C98F3A")) { Metal = 0.7f };
    private static readonly Eyes Eyes = new(0.075f, 0.33f, 0.135f) { Size = 0.042f, Iris = new Material(Palette.Parse("#D8603A")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Floating();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean + pose.Nod * 0.4f, 0, pose.Sway * 5)), () =>
    {
        clay.Part().Disc(Brass, new Vector3(0, 0.06f, 0), 0.24f, 0.02f, 0.015f);
        clay.Part().Ring(Brass, new Vector3(-0.28f, 0.09f, 0), 0.055f, 0.017f, turn: new Vector3(90, 0, 0));
        clay.Part().Limb(Wax, new Vector3(0, 0.1f, 0), new Vector3(0, 0.45f, 0), 0.145f, 0.13f);
        clay.Ball(Wax, new Vector3(0.11f, 0.3f, 0.05f), new Vector3(0.04f, 0.12f, 0.04f), 0.03f);
        clay.Ball(Wax, new Vector3(-0.1f, 0.36f, 0.07f), new Vector3(0.035f, 0.09f, 0.035f), 0.03f);
        clay.Ball(Wax, new Vector3(-0.05f, 0.27f, -0.12f), new Vector3(0.045f, 0.15f, 0.04f), 0.03f);
        Eyes.Paint(clay, pose.Face);
        if (pose.Face != Face.Asleep)
        {
            var height = 0.2f + pose.Open * 0.14f + pose.Flap * 0.015f;
            clay.Part().Ball(Flame, new Vector3(0, 0.62f, 0), new Vector3(0.085f, 0.095f, 0.085f));
            clay.Limb(Flame, new Vector3(0, 0.64f, 0), new Vector3(pose.Sway * 0.05f, 0.62f + height, 0), 0.065f, 0.008f, 0.05f);
            clay.Paint(() => clay.Ball(Core, new Vector3(0, 0.6f, 0.05f), new Vector3(0.045f, 0.065f, 0.1f)));
        }
        else
        {
            clay.Part().Limb(Brass, new Vector3(0, 0.55f, 0), new Vector3(0.02f, 0.62f, 0), 0.014f, 0.012f);
        }
    });
}
