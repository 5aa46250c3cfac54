using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>The lord of the gloam: crown, cape, and a shadow that arrives before him. He covers four cells.</summary>
internal sealed class GloamLord() : Figure("enemy_18")
{
    private static readonly Material Skin = new(Palette.Parse("#9A6BD0")) { Gloss = 0.2f };
    private static readonly Material Cape = new(Palette.Parse("#37245E")) { Gloss = 0.05f };
    private static readonly Material Lining = new(Palette.Parse("#D23A5C")) { Gloss = 0.1f };
    private static readonly Material Gold = new(Palette.Parse("#F0C04A")) { Metal = 0.6f };
    private static readonly Material Horn = new(Palette.Parse("#2C2140")) { Gloss = 0.6f };
    private static readonly Eyes Eyes = new(0.1f, 0.17f, 0.215f) { Size = 0.04f, Tallness = 1.3f, Iris = new Material(Palette.Parse("#FFD24A")) { Flat = true } };

    public override float PixelsPerCell => 72;

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.TwoLegged(hit: 10, spell: 104), .. CreatureMotions.Summon()];

    public override void Shape(Clay clay, Pose pose) => clay.In(Matrix4x4.CreateScale(2.1f), () =>
    {
        var body = new Biped(pose) { ShoulderWidth = 0.2f, Hip = 0.2f, Shoulder = 0.46f, Neck = 0.51f };
        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Cape, new Vector3(0, 0.1f, 0), new Vector3(0, 0.44f, 0), 0.2f, 0.13f);
            clay.Part().Box(Gold, new Vector3(0, 0.26f, 0.16f), new Vector3(0.045f, 0.045f, 0.03f), 0.012f, turn: new Vector3(0, 0, 45));
            clay.Part().Chain(Cape, [(new Vector3(0, 0.47f, -0.1f), 0.11f), (new Vector3(pose.Sway * 0.04f, 0.28f, -0.13f), 0.15f), (new Vector3(pose.Sway * 0.08f, 0.12f, -0.18f), 0.12f)], 0.08f);
            clay.Ball(Cape, new Vector3(pose.Sway * 0.03f, 0.07f, -0.05f), new Vector3(0.29f, 0.075f, 0.27f), 0.1f);
            clay.Part().Ring(Lining, new Vector3(0, 0.49f, -0.02f), 0.16f, 0.05f, turn: new Vector3(-14, 0, 0));
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Ball(Gold, new Vector3(0, 0.01f, 0), new Vector3(0.09f, 0.065f, 0.085f));
                clay.Part().Limb(Cape, new Vector3(0, -0.03f, 0), new Vector3(0, -0.16f, 0), 0.05f, 0.075f);
                clay.Part().Ball(Skin, new Vector3(0, -0.21f, 0), 0.055f);
                for (var i = -1; i < 2; i++)
                {
                    clay.Part().Limb(Horn, new Vector3(i * 0.03f, -0.24f, 0.02f), new Vector3(i * 0.05f, -0.31f, 0.05f), 0.016f, 0.004f);
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Skin, new Vector3(0, 0.18f, 0), new Vector3(0.215f, 0.205f, 0.205f));
            Eyes.Paint(clay, pose.Face);
            clay.Part().Limb(Horn, new Vector3(0, 0, 0.15f), new Vector3(0, -0.1f, 0.2f), 0.05f, 0.008f);
            clay.Part().Ring(Gold, new Vector3(0, 0.32f, 0), 0.15f, 0.024f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Chain(Horn, [(new Vector3(side * 0.15f, 0.29f, -0.02f), 0.06f), (new Vector3(side * 0.31f, 0.36f, -0.04f), 0.048f), (new Vector3(side * 0.36f, 0.54f, 0.02f), 0.032f), (new Vector3(side * 0.29f, 0.66f, 0.07f), 0.007f)], 0.03f);
                clay.Part().Limb(Skin, new Vector3(side * 0.2f, 0.17f, -0.02f), new Vector3(side * 0.36f, 0.2f, -0.08f), 0.05f, 0.008f);
            }
        });
    });
}
