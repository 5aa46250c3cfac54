using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>An old shaman who knows everybody below the ground by name, and calls them.</summary>
internal sealed class BoneCaller() : Figure("enemy_50")
{
    private static readonly Material Robe = new(Palette.Parse("#4E7A5E")) { Gloss = 0.05f };
    private static readonly Material Trim = new(Palette.Parse("#E8C25A")) { Gloss = 0.1f };
    private static readonly Material Skull = new(Palette.Parse("#FBF1DC")) { Gloss = 0.1f, Shade = Palette.Parse("#A493B4") };
    private static readonly Material Dark = new(Palette.Parse("#22183A")) { Flat = true };
    private static readonly Material Soul = new(Palette.Parse("#7CF0C0")) { Glow = 0.8f };
    private static readonly Material Wood = new(Palette.Parse("#7A5640")) { Gloss = 0.1f };

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.TwoLegged(), .. CreatureMotions.Summon()];

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.2f, Shoulder = 0.46f, Neck = 0.5f, ShoulderWidth = 0.15f };
        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Robe, new Vector3(0, 0.1f, 0), new Vector3(0, 0.45f, 0), 0.2f, 0.11f);
            clay.Part().Ring(Trim, new Vector3(0, 0.055f, 0), 0.2f, 0.024f);
            for (var i = 0; i < 5; i++)
            {
                clay.Part().Limb(Skull, new Vector3(-0.08f + i * 0.04f, 0.44f - MathF.Abs(i - 2) * -0.012f, 0.11f), new Vector3(-0.085f + i * 0.0425f, 0.385f, 0.14f), 0.014f, 0.008f);
            }
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Robe, Vector3.Zero, new Vector3(0, -0.16f, 0), 0.05f, 0.085f);
                clay.Part().Ball(Skull, new Vector3(0, -0.21f, 0), 0.042f);
                if (right)
                {
                    clay.In(Clay.Turn(new Vector3(pose.Wrist, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.21f, 0), () =>
                    {
                        clay.Part().Limb(Wood, new Vector3(0, -0.22f, 0), new Vector3(0, 0.32f, 0), 0.02f, 0.024f);
                        clay.Part().Ring(Wood, new Vector3(0, 0.41f, 0), 0.085f, 0.02f, turn: new Vector3(90, 0, 0));
                        clay.Part().Ball(Soul, new Vector3(0, 0.41f, 0), 0.045f + pose.Open * 0.02f);
                    });
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Skull, new Vector3(0, 0.16f, 0), new Vector3(0.19f, 0.18f, 0.18f));
            clay.Limb(Skull, new Vector3(0, 0.1f, 0.1f), new Vector3(0, 0.02f, 0.22f), 0.11f, 0.05f, 0.05f);
            clay.Paint(() =>
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    clay.Ball(Dark, new Vector3(side * 0.09f, 0.16f, 0.17f), new Vector3(0.05f, 0.055f, 0.11f));
                    if (pose.Face != Face.Asleep)
                    {
                        clay.Ball(Soul, new Vector3(side * 0.088f, 0.155f, 0.17f), new Vector3(0.022f, pose.Face == Face.Hurt ? 0.008f : 0.028f, 0.12f));
                    }
                }
            });
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Chain(Skull, [(new Vector3(side * 0.13f, 0.28f, -0.02f), 0.045f), (new Vector3(side * 0.27f, 0.34f, -0.04f), 0.036f), (new Vector3(side * 0.31f, 0.5f, 0), 0.007f)], 0.02f);
            }

            clay.Part().Ball(Robe, new Vector3(0, 0.2f, -0.08f), new Vector3(0.21f, 0.19f, 0.17f));
            clay.Part().Ring(Trim, new Vector3(0, 0.3f, -0.02f), 0.15f, 0.02f, turn: new Vector3(-20, 0, 0));
        });
    }
}
