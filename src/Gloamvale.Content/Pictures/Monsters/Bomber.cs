using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>An urn of black powder with a short temper. Its fuse burns by itself, as a sprite of its own.</summary>
/// <param name="name">Its name among the sprites.</param>
/// <param name="glaze">The colour of the urn.</param>
/// <param name="isFestive">Whether it wears a paper hat.</param>
internal sealed class Bomber(string name = "enemy_15", string glaze = "#C9503E", bool isFestive = false) : Figure(name)
{
    private static readonly Material Band = new(Palette.Parse("#5A4A78")) { Gloss = 0.6f, Metal = 0.2f };
    private static readonly Material Claw = new(Palette.Parse("#5A4A78")) { Gloss = 0.4f };
    private static readonly Material Glow = new(Palette.Parse("#FFD85A")) { Flat = true };
    private static readonly Material Rope = new(Palette.Parse("#E8D3A0")) { Gloss = 0 };

    private static readonly Material Paper = new(Palette.Parse("#FFF4DC")) { Gloss = 0.1f };
    private static readonly Material Stripe = new(Palette.Parse("#F0567A")) { Gloss = 0.3f };

    private readonly Material _urn = new(Palette.Parse(glaze)) { Gloss = 0.5f };

    public override IReadOnlyList<Motion> Motions { get; } =
        [.. CreatureMotions.Rolling().Where(motion => motion.Clip != "skil"), Swelling];

    /// <summary>Swells in three gasps, until it bursts.</summary>
    private static Motion Swelling { get; } = Motion.Keys("skil", 48, [0, 6, 11, 16, 22, 28, 34, 40],
        (0, Full(0.95f)), (11, Full(1.2f)), (16, Full(1.1f)), (28, Full(1.38f)), (34, Full(1.25f)), (46, Full(1.6f))) with { HasDirections = true };

    public override Vector3? Fuse(Pose pose) => Vector3.Transform(new Vector3(0.02f, isFestive ? 0.97f : 0.84f, 0), Tilt(pose));

    public override void Shape(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var swing = side > 0 ? pose.Legs.Left : pose.Legs.Right;
            for (var toe = -1; toe <= 1; toe++)
            {
                clay.Part().Limb(Claw, new Vector3(side * 0.12f, 0.08f + MathF.Max(0, swing) * 0.0012f, swing * 0.003f), new Vector3(side * 0.13f + toe * 0.055f, 0.03f, 0.13f + swing * 0.003f), 0.05f, 0.018f);
            }
        }
        clay.In(Tilt(pose), () =>
        {
            clay.Part().Limb(_urn, new Vector3(0, 0.25f, 0), new Vector3(0, 0.41f, 0), 0.2f, 0.255f);
            clay.Limb(_urn, new Vector3(0, 0.55f, 0), new Vector3(0, 0.62f, 0), 0.14f, 0.11f, 0.1f);
            clay.Paint(() => PaintFace(clay, pose));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Part().Ring(Band, new Vector3(side * 0.27f, 0.46f, 0), 0.075f, 0.026f, turn: new Vector3(90, 0, 0));
            }

            clay.Part().Ring(Band, new Vector3(0, 0.66f, 0), 0.115f, 0.03f);
            if (isFestive)
            {
                ShapeHat(clay);
            }

            clay.Part().Chain(Rope, [(new Vector3(0, 0.64f, 0), 0.03f), (new Vector3(0.05f, 0.74f, 0), 0.026f), (new Vector3(0.02f, 0.82f, 0), 0.022f)], 0.02f);
        });
    }

    private static void ShapeHat(Clay clay)
    {
        clay.Part().Limb(Paper, new Vector3(0, 0.63f, 0), new Vector3(0.02f, 0.94f, 0), 0.17f, 0.02f);
        clay.Paint(() =>
        {
            foreach (var (height, radius) in (ReadOnlySpan<(float, float)>)[(0.62f, 0.17f), (0.74f, 0.11f), (0.85f, 0.06f)])
            {
                clay.Ring(Stripe, new Vector3(0.01f, height, 0), radius, 0.028f);
            }
        });
    }

    // The fire inside shines through its eyes and through the cracks.
    private static void PaintFace(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var tall = pose.Face is Face.Asleep or Face.Hurt ? 0.012f : 0.05f;
            clay.Ball(Glow, new Vector3(side * 0.1f, 0.4f, 0.24f), new Vector3(0.055f, tall, 0.14f), turn: new Vector3(0, 0, pose.Face is Face.Asleep ? 0 : side * 30));
        }
        var gap = 0.012f + pose.Open * 0.022f;
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(-0.07f, 0.265f, -35), (-0.025f, 0.265f, 35), (0.025f, 0.265f, -35), (0.07f, 0.265f, 35)])
        {
            clay.Box(Glow, new Vector3(x, y, 0.22f), new Vector3(0.034f, gap, 0.14f), 0.006f, turn: new Vector3(0, 0, turn));
        }

        foreach (var (x, y, z, turn) in (ReadOnlySpan<(float, float, float, float)>)[(0.2f, 0.3f, -0.1f, 50), (-0.16f, 0.36f, -0.18f, -40), (0.02f, 0.42f, -0.25f, 70), (0.06f, 0.36f, -0.25f, 15)])
        {
            clay.Box(Glow, new Vector3(x, y, z), new Vector3(0.07f, 0.009f, 0.07f), 0.004f, turn: new Vector3(0, 0, turn));
        }
    }

    private static Pose Full(float size) => new() { Stretch = new Vector2(size, 0.4f + size * 0.6f), Open = 1, Face = Face.Fierce };

    private static Matrix4x4 Tilt(Pose pose) => Matrix4x4.CreateTranslation(0, -0.32f, 0)
        * Clay.Turn(new Vector3(pose.Lean, pose.Twist, pose.HeadTilt)) * Matrix4x4.CreateTranslation(0, 0.32f + pose.Bob, 0);
}
