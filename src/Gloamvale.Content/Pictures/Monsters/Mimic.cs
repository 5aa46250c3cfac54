using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>The treasure box that was too easy to find.</summary>
internal sealed class Mimic() : Figure("enemy_09")
{
    private static readonly Material Tongue = new(Palette.Parse("#F0628E")) { Gloss = 0.6f };
    private static readonly Material Tooth = new(Palette.Parse("#FFFBEF"));
    private static readonly Material Eye = new(Palette.Parse("#FFF3A8")) { Glow = 0.5f };
    private static readonly Material Pupil = new(Palette.Parse("#3A1533")) { Flat = true };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping(hit: 10);

    public override void Shape(Clay clay, Pose pose)
    {
        var gape = pose.Face == Face.Asleep ? 4 : 30 + pose.Open * 45;
        Things.Chest.Bottom(clay);
        for (var i = -2; i <= 2; i++)
        {
            clay.Part().Limb(Tooth, new Vector3(i * 0.105f, 0.225f, 0.185f), new Vector3(i * 0.105f, 0.33f, 0.19f), 0.044f, 0.006f);
        }

        if (pose.Face != Face.Asleep)
        {
            clay.Part().Chain(Tongue, [(new Vector3(0.04f, 0.22f, -0.05f), 0.08f), (new Vector3(0.06f, 0.27f, 0.2f), 0.085f), (new Vector3(0.08f + pose.Sway * 0.04f, 0.12f, 0.32f), 0.075f), (new Vector3(0.09f + pose.Sway * 0.07f, 0.03f, 0.36f), 0.05f)], 0.03f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Ball(Eye, new Vector3(side * 0.12f, 0.33f, -0.06f), 0.075f);
                clay.Paint(() => clay.Ball(Pupil, new Vector3(side * 0.115f, 0.33f, 0.01f), new Vector3(0.022f, 0.05f, 0.05f)));
            }
        }
        Things.Chest.Lid(clay, gape);
        clay.In(Matrix4x4.CreateTranslation(0, 0, 0.2f) * Matrix4x4.CreateRotationX(-gape * MathF.PI / 180) * Matrix4x4.CreateTranslation(0, 0.24f, -0.2f), () =>
        {
            for (var i = -2; i < 2; i++)
            {
                clay.Part().Limb(Tooth, new Vector3((i + 0.5f) * 0.11f, 0.015f, 0.185f), new Vector3((i + 0.5f) * 0.11f, -0.085f, 0.19f), 0.042f, 0.006f);
            }
        });
    }
}
