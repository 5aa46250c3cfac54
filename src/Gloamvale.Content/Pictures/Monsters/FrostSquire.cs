using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A young knight of ice with a good upbringing and a very cold blade.</summary>
internal sealed class FrostSquire() : Figure("enemy_31")
{
    private static readonly Material Plate = new(Palette.Parse("#BFE6F7")) { Metal = 0.35f, Gloss = 0.6f };
    private static readonly Material Ice = new(Palette.Parse("#6FC8F2")) { Gloss = 0.9f, Glow = 0.15f };
    private static readonly Material Cloth = new(Palette.Parse("#3C5CA8")) { Gloss = 0.05f };
    private static readonly Material Dark = new(Palette.Parse("#1E2A50")) { Flat = true };
    private static readonly Material Eye = new(Palette.Parse("#E9FBFF")) { Flat = true };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Fencing();

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { ShoulderWidth = 0.18f };
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Limb(Cloth, Vector3.Zero, new Vector3(0, -0.1f, 0), 0.06f, 0.055f);
                clay.Part().Ball(Plate, new Vector3(0, -0.17f, 0.03f), new Vector3(0.07f, 0.06f, 0.1f));
            });
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Cloth, new Vector3(0, 0.2f, 0), new Vector3(0, 0.3f, 0), 0.17f, 0.12f);
            clay.Part().Ball(Plate, new Vector3(0, 0.38f, 0), new Vector3(0.165f, 0.13f, 0.14f));
            clay.Part().Crystal(Ice, new Vector3(0, 0.39f, 0.135f), 0.035f, 0.06f, 4, 0.1f);
            clay.Part().Chain(Cloth, [(new Vector3(0, 0.46f, -0.12f), 0.08f), (new Vector3(pose.Sway * 0.03f, 0.3f, -0.2f), 0.13f), (new Vector3(pose.Sway * 0.07f, 0.12f, -0.25f), 0.07f)], 0.06f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Ball(Plate, new Vector3(0, 0.01f, 0), new Vector3(0.085f, 0.07f, 0.08f));
                clay.Part().Limb(Cloth, new Vector3(0, -0.03f, 0), new Vector3(0, -0.14f, 0), 0.045f, 0.05f);
                clay.Part().Ball(Plate, new Vector3(0, -0.19f, 0), 0.055f);
                if (right)
                {
                    clay.In(Clay.Turn(new Vector3(pose.Wrist, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.19f, 0), () =>
                    {
                        clay.Part().Limb(Cloth, new Vector3(0, -0.08f, 0), new Vector3(0, 0.05f, 0), 0.022f, 0.022f);
                        clay.Part().Box(Plate, new Vector3(0, 0.07f, 0), new Vector3(0.1f, 0.02f, 0.026f), 0.012f);
                        clay.In(Matrix4x4.CreateTranslation(0, 0.08f, 0), () => clay.Part().Blade(Ice, 0.5f, 0.06f, 0.026f, 0.12f));
                    });
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Plate, new Vector3(0, 0.18f, 0), new Vector3(0.235f, 0.225f, 0.225f));
            clay.Paint(() =>
            {
                clay.Box(Dark, new Vector3(0, 0.165f, 0.2f), new Vector3(0.165f, 0.045f, 0.12f), 0.03f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    clay.Ball(Eye, new Vector3(side * 0.075f, 0.165f, 0.2f), new Vector3(0.03f, pose.Face is Face.Asleep or Face.Hurt ? 0.007f : 0.034f, 0.12f));
                }
            });
            for (var i = 0; i < 4; i++)
            {
                clay.Part().Limb(Ice, new Vector3(0, 0.38f - i * 0.035f, 0.03f - i * 0.075f), new Vector3(pose.Sway * 0.02f, 0.56f - i * 0.06f, -0.03f - i * 0.1f), 0.05f, 0.006f);
            }
        });
    }
}
