/*
 * Models the cat and lists its movements. Motions joins shared creature clips with two of its own,
 * and Shape turns one Pose into clay: legs first, then trunk, tail, raised paw and head inside the
 * space of the leaning body. The cat's own clips steer Shape through the pose: Scratch drives
 * Lift.Right, which brings out the paw, and Yawn sets Face.Yawning, which opens the mouth in
 * ShapeHead.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Folk;

/// <summary>Lives at home, and lets the others live there too.</summary>
internal sealed class Cat() : Figure("npc_04")
{
    private static readonly Material Fur = new(Palette.Parse("#F7A94E")) { Gloss = 0.08f };
    private static readonly Material White = new(Palette.Parse("#FFF6E8")) { Gloss = 0.05f };
    private static readonly Material Pink = new(Palette.Parse("#F08C98")) { Gloss = 0.1f };
    private static readonly Material Stripe = new(Palette.Parse("#C86F2C")) { Gloss = 0.05f };
    private static readonly Material Mouth = new(Palette.Parse("#A83C58")) { Flat = true };
    private static readonly FourLegs Legs = new(0.08f, 0.1f, -0.13f, 0.15f) { Stride = 0.05f, Thickness = 0.06f };
    private static readonly Eyes Eyes = new(0.09f, 0.12f, 0.185f) { Size = 0.038f, Iris = new Material(Palette.Parse("#4DBF7A")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.Crawling(), CreatureMotions.Cheer(0), Scratch(), Yawn()];

    public override void Shape(Clay clay, Pose pose)
    {
        // He sleeps on his belly with his chin up, or the camera above would see no face.
        if (pose.Face == Face.Asleep)
        {
            // Bob is lowered from the pose's own value, so breathing still shows, while Nod and
            // HeadTilt are replaced outright. Pose is a value type, so the caller's copy stays as
            // it was.
            pose = pose with { Bob = pose.Bob - 0.045f, Nod = -14, HeadTilt = 12 };
        }

        // Shaped outside the body's space below, so the matrix that leans and twists the trunk
        // does not move the legs.
        Legs.Shape(clay, pose, Fur, White);
        clay.In(Clay.Turn(new Vector3(pose.Lean, pose.Twist, 0)) * Matrix4x4.CreateTranslation(0, pose.Bob, 0), () =>
        {
            clay.Part().Limb(Fur, new Vector3(0, 0.18f, -0.12f), new Vector3(0, 0.19f, 0.08f), 0.11f, 0.1f);
            ShapeTail(clay, pose);
            clay.Paint(() =>
            {
                foreach (var z in (ReadOnlySpan<float>)[-0.16f, -0.07f, 0.02f])
                {
                    clay.Box(Stripe, new Vector3(0, 0.3f, z), new Vector3(0.09f, 0.08f, 0.016f), 0.01f);
                }
            });
            // Any lift above 0 adds the paw, and 0 leaves it out altogether. The hand's height
            // follows the lift: 0.4 puts it at y 0.248 and 1 at y 0.38.
            if (pose.Lift.Right > 0)
            {
                var paw = new Vector3(0.26f, 0.16f + 0.22f * pose.Lift.Right, 0.22f);
                clay.Part().Limb(Fur, new Vector3(0.1f, 0.15f, 0.02f), paw, 0.05f, 0.036f);
                clay.Ball(White, paw, 0.045f, 0.02f);
            }

            // The head sits inside the body's space and inherits its lean, so half of that is
            // taken back here. For Scratch, with Lean -16 and Nod 0, the head's own turn is 0 - 8
            // + 8 = 0.
            clay.In(Clay.Turn(new Vector3(pose.Nod - 8 - pose.Lean * 0.5f, 0, pose.Sway * 3 + pose.HeadTilt)) * Matrix4x4.CreateTranslation(0, 0.21f, 0.14f), () => ShapeHead(clay, pose));
        });
    }

    /// <summary>
    /// Twelve pictures over six strokes put one picture at each end of a stroke, so Lift.Right
    /// alternates between 1 and 0.4. With six pictures the cosine would be 1 each time and the paw
    /// would seem to stand still.
    /// </summary>
    private static Motion Scratch() => Motion.Cycle("scratch_0", 72, 12, phase => new Pose
    {
        Lean = -16,
        Bob = -0.02f,
        HeadTilt = -14,
        Lift = new Sides(0, 0.7f + 0.3f * MathF.Cos(phase * MathF.Tau * 6)),
        Sway = MathF.Sin(phase * MathF.Tau),
        Face = Face.Happy,
    });

    private static Motion Yawn()
    {
        var stretch = new Pose { Lean = 18, Nod = -34, Bob = -0.02f, Sway = 0.8f, Stretch = new Vector2(0.97f, 1.05f), Face = Face.Yawning };
        // Face switches halfway between keys, at frames 12 and 71, so the mouth is open in the
        // pictures from 16 to 66. Meanwhile Sway runs from 0.8 to -0.8 and carries the tail
        // across.
        return Motion.Keys("yawn_0", 90, [0, 8, 16, 24, 40, 56, 66, 76, 86],
            (0, new Pose { Face = Face.HalfShut }), (24, stretch), (56, stretch with { Nod = -40, Sway = -0.8f }), (86, new Pose { Face = Face.HalfShut })) with { Facing = 0.6f };
    }

    private static void ShapeTail(Clay clay, Pose pose)
    {
        var root = (new Vector3(0, 0.2f, -0.2f), 0.04f);
        if (pose.Face == Face.Asleep)
        {
            // Asleep, the tail ignores Sway and lies low around one side of the body.
            clay.Chain(Fur, [root, (new Vector3(0.16f, 0.14f, -0.24f), 0.042f), (new Vector3(0.29f, 0.14f, -0.08f), 0.04f), (new Vector3(0.29f, 0.14f, 0.14f), 0.03f)], 0.03f);
            return;
        }

        // The factors on Sway grow from 0.05 to 0.2 towards the tip while the root stays put, so
        // the tail bends instead of swinging stiffly.
        clay.Chain(Fur, [root, (new Vector3(pose.Sway * 0.05f, 0.3f, -0.3f), 0.042f), (new Vector3(pose.Sway * 0.13f, 0.46f, -0.28f), 0.04f), (new Vector3(pose.Sway * 0.2f, 0.5f, -0.2f), 0.03f)], 0.03f);
    }

    private static void ShapeHead(Clay clay, Pose pose)
    {
        clay.Part().Ball(Fur, new Vector3(0, 0.13f, 0), new Vector3(0.21f, 0.165f, 0.18f));
        clay.Paint(() =>
        {
            clay.Ball(White, new Vector3(0, 0.05f, 0.17f), new Vector3(0.1f, 0.055f, 0.1f));
            clay.Box(Stripe, new Vector3(0, 0.27f, 0.08f), new Vector3(0.014f, 0.06f, 0.08f), 0.01f);
            clay.Ball(Pink, new Vector3(0, 0.085f, 0.18f), new Vector3(0.018f, 0.012f, 0.06f));
            if (pose.Face == Face.Yawning)
            {
                clay.Ball(Mouth, new Vector3(0, 0.035f, 0.15f), new Vector3(0.045f, 0.04f, 0.08f));
            }
        });
        Eyes.Paint(clay, pose.Face);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Limb(Fur, new Vector3(side * 0.11f, 0.23f, -0.01f), new Vector3(side * 0.165f, 0.37f, -0.02f), 0.07f, 0.01f);
            clay.Paint(() => clay.Limb(Pink, new Vector3(side * 0.115f, 0.25f, 0.06f), new Vector3(side * 0.155f, 0.34f, 0.03f), 0.04f, 0.008f));
        }
    }
}
