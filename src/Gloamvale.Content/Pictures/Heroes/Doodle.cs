/*
 * Models a rooster hero in the joint spaces of a Biped, with motions and gear taken from
 * Companion. Shape does the legs and wings itself, one side at a time, and leaves the trunk with
 * its tail to ShapeTrunk and the head to ShapeHead, which run inside the space of their joint. The
 * pose's Sway, Flap, Fall and Face move the loose pieces, such as plumes, comb and beak, on top of
 * what the joints do.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Heroes;

/// <summary>The vale's rooster: comb, waistcoat and watch, thin legs, and a tail like a fountain.</summary>
internal sealed class Doodle() : Companion("player_03")
{
    private static readonly Material Down = new(Palette.Parse("#FFF6E4")) { Gloss = 0.05f, Shade = Palette.Parse("#C5A9B4") };
    private static readonly Material Comb = new(Palette.Parse("#EE4340")) { Gloss = 0.3f };
    private static readonly Material Horn = new(Palette.Parse("#FFB735")) { Gloss = 0.3f };
    private static readonly Material Waistcoat = new(Palette.Parse("#8455C4")) { Gloss = 0.1f };
    private static readonly Material Gold = new(Palette.Parse("#F6C64F")) { Gloss = 0.6f };
    private static readonly Material[] Plumes = [new(Palette.Parse("#1FA89A")) { Gloss = 0.4f }, new(Palette.Parse("#2F6FB8")) { Gloss = 0.4f }];

    /// <summary>
    /// Mouth is off because ShapeHead models a beak, which opens and closes with the face.
    /// </summary>
    private static readonly Eyes Eyes = new(0.12f, 0.185f, 0.225f)
    {
        Size = 0.043f,
        Tallness = 1.45f,
        Iris = new Material(Palette.Parse("#E0772E")) { Flat = true },
        Blush = new Material(Palette.Parse("#FFC0A8")) { Gloss = 0 },
        Mouth = false,
    };

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose);
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                var heel = new Vector3(0, -0.205f, 0);
                clay.Part().Limb(Horn, Vector3.Zero, heel, 0.028f, 0.024f);
                foreach (var toe in (ReadOnlySpan<float>)[-1, 0, 1])
                {
                    // Without a Part() of their own, the toes grow out of the shank as one piece.
                    // They spread to x -0.06, 0 and 0.06, level with the heel.
                    clay.Limb(Horn, heel, heel + new Vector3(toe * 0.06f, 0, 0.11f), 0.026f, 0.018f, 0.01f);
                }
            });
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Ball(Down, new Vector3(right ? -0.015f : 0.015f, -0.12f, 0), new Vector3(0.045f, 0.135f, 0.085f));
                Props.Shape(clay, pose.Prop, right);
            });
        }

        clay.In(body.Trunk, () => ShapeTrunk(clay, pose));
        clay.In(body.Head, () => ShapeHead(clay, pose));
    }

    /// <summary>
    /// Works in the trunk's space. The waistcoat is painted before the pale chest, which has to
    /// cover its front.
    /// </summary>
    private static void ShapeTrunk(Clay clay, Pose pose)
    {
        clay.Part().Ball(Down, new Vector3(0, 0.335f, 0), new Vector3(0.17f, 0.175f, 0.19f));
        clay.Paint(() =>
        {
            clay.Box(Waistcoat, new Vector3(0, 0.36f, 0), new Vector3(0.3f, 0.125f, 0.3f), 0);
            clay.Ball(Down, new Vector3(0, 0.47f, 0.18f), new Vector3(0.07f, 0.13f, 0.12f));
        });
        clay.Part().Disc(Gold, new Vector3(0.075f, 0.29f, 0.172f), 0.042f, 0.012f, 0.008f, turn: new Vector3(100, 22, 0));
        // Under someone who lies on it, the tail is flat.
        var away = pose.Fall < 0 ? 1 + pose.Fall * 0.007f : 1;
        for (var i = -2; i <= 2; i++)
        {
            // The middle plume is the tallest at 0.7, and the outer two reach 0.7 - 2 * 0.11 =
            // 0.48. Lying at Fall -90 makes away 0.37, which draws the tips in from z -0.57 to
            // about -0.21 while the root stays put.
            var (x, height) = (i * 0.075f + pose.Sway * 0.04f, 0.7f - Math.Abs(i) * 0.11f + pose.Flap * 0.02f);
            // i & 1 gives 0, 1, 0, 1, 0 for -2 to 2. The remainder i % 2 would be -1 for -1 and
            // fall outside the array.
            clay.Part().Chain(Plumes[i & 1],
            [
                (new Vector3(0, 0.28f, -0.16f), 0.05f), (new Vector3(x * 0.6f, height - 0.17f, -0.32f * away), 0.07f),
                (new Vector3(x, height - 0.03f, -0.41f * away), 0.078f), (new Vector3(x * 1.2f, height - 0.02f, -0.5f * away), 0.062f),
                (new Vector3(x * 1.3f, height - 0.11f, -0.57f * away), 0.025f),
            ], 0.02f);
        }
    }

    private static void ShapeHead(Clay clay, Pose pose)
    {
        clay.Part().Ball(Down, new Vector3(0, 0.2f, -0.01f), new Vector3(0.265f, 0.25f, 0.25f));
        // Hangs neck feathers at steps of 45 degrees. The count starts at 1 because 0 would put
        // one straight in front, under the beak.
        for (var i = 1; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            clay.Limb(Down, new Vector3(sin * 0.16f, 0.1f, cos * 0.14f), new Vector3(sin * 0.27f, -0.04f, cos * 0.24f - 0.01f), 0.08f, 0.012f, 0.03f);
        }

        Eyes.Paint(clay, pose.Face);
        // Lowers just the tip of the lower beak, from y 0.08 to 0.025, for the faces with an open
        // mouth. The upper beak keeps still.
        var gape = pose.Face is Face.Happy or Face.Smiling or Face.Surprised or Face.Yawning or Face.Hurt or Face.Crying ? 0.055f : 0;
        clay.Part().Limb(Horn, new Vector3(0, 0.125f, 0.22f), new Vector3(0, 0.1f, 0.36f), 0.058f, 0.01f);
        clay.Part().Limb(Horn, new Vector3(0, 0.085f, 0.21f), new Vector3(0, 0.08f - gape, 0.32f), 0.04f, 0.01f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Part().Limb(Comb, new Vector3(side * 0.02f, 0.04f, 0.2f), new Vector3(side * 0.034f + pose.Sway * 0.01f, -0.03f, 0.2f), 0.022f, 0.036f);
        }

        // One part for the whole comb, so that its four lobes melt together. Their roots lie
        // closer than their tips (z 0.15 starts at 0.0825), and Sway moves only the tips.
        clay.Part();
        foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(0.49f, 0.15f), (0.555f, 0.04f), (0.545f, -0.08f), (0.48f, -0.18f)])
        {
            clay.Limb(Comb, new Vector3(0, 0.4f, z * 0.55f), new Vector3(pose.Sway * 0.02f, y, z), 0.04f, 0.055f, 0.015f);
        }
    }
}
