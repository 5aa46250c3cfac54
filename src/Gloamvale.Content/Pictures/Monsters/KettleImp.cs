using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>Always on the boil, never invited to tea.</summary>
internal sealed class KettleImp() : Figure("enemy_45")
{
    private static readonly Material Copper = new(Palette.Parse("#E58A4E")) { Metal = 0.6f };
    private static readonly Material Handle = new(Palette.Parse("#4A3358")) { Gloss = 0.3f };
    private static readonly Material Steam = new(Palette.Parse("#FFFFFF")) { Gloss = 0, Glow = 0.2f };
    private static readonly Eyes Eyes = new(0.1f, 0.25f, 0.22f) { Size = 0.05f, Iris = new Material(Palette.Parse("#D8503A")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose) => clay.In(Clay.Turn(new Vector3(pose.Lean, 0, pose.Sway * 5)), () =>
    {
        clay.Part().Ball(Copper, new Vector3(0, 0.22f, 0), new Vector3(0.25f, 0.2f, 0.235f));
        Eyes.Paint(clay, pose.Face);
        clay.Part().Disc(Copper, new Vector3(0, 0.035f, 0), 0.17f, 0.022f, 0.016f);
        clay.Part().Chain(Copper, [(new Vector3(0.2f, 0.18f, 0.03f), 0.06f), (new Vector3(0.34f, 0.28f, 0.04f), 0.04f), (new Vector3(0.42f, 0.37f, 0.05f), 0.032f)], 0.03f);
        var lid = 0.395f + pose.Open * 0.07f;
        clay.Part().Disc(Copper, new Vector3(0, lid, 0), 0.15f, 0.026f, 0.022f, turn: new Vector3(0, 0, pose.Open * 14));
        clay.Part().Ball(Handle, new Vector3(0, lid + 0.055f, 0), 0.038f);
        clay.Part().Ring(Handle, new Vector3(0, 0.43f, -0.02f), 0.2f, 0.02f, turn: new Vector3(90, 0, 0));
        clay.Carve(() => clay.Box(Handle, new Vector3(0, 0.2f, -0.02f), new Vector3(0.4f, 0.16f, 0.04f), 0));
        for (var i = 0; i < 2 + (pose.Open > 0.4f ? 2 : 0); i++)
        {
            clay.Part().Ball(Steam, new Vector3(0.44f + i * 0.035f + pose.Sway * 0.02f, 0.45f + i * 0.085f, 0.05f), 0.035f + i * 0.012f);
        }
    });
}
