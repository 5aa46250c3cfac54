/*
 * Models a stone hero with moss on his head, in the joint spaces of a Biped and with motions and
 * gear taken from Companion. Shape builds legs and arms side by side, then the trunk, then the
 * head, where ShapeMoss adds the growth after the eyes are painted. Most of him is rounded boxes,
 * and the seedling on top is what Sway and Flap move beyond the joints.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Heroes;

/// <summary>Gorm's nephew: a boulder of a head under moss, big fists, and a seedling that took root while he waited.</summary>
internal sealed class Pebble() : Companion("player_01")
{
    private static readonly Material Rock = new(Palette.Parse("#D8C6AC")) { Gloss = 0.05f, Shade = Palette.Parse("#97808A") };
    private static readonly Material Slate = new(Palette.Parse("#9A8E98")) { Gloss = 0.05f };
    private static readonly Material Moss = new(Palette.Parse("#6FB552")) { Gloss = 0, Shade = Palette.Parse("#35705A") };
    private static readonly Material Leaf = new(Palette.Parse("#A6E065")) { Gloss = 0.2f };
    private static readonly Material Rune = new(Palette.Parse("#7BF0E0")) { Glow = 0.9f };

    private static readonly Eyes Eyes = new(0.115f, 0.135f, 0.235f)
    {
        Size = 0.044f,
        Tallness = 1.3f,
        Iris = new Material(Palette.Parse("#5FE0D0")) { Flat = true },
        Blush = new Material(Palette.Parse("#E3A98F")) { Gloss = 0 },
    };

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose);
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            // The right side lies towards negative x, so this sign mirrors the offsets that push
            // feet, shoulders and fists away from the body.
            var outwards = right ? -1 : 1;
            clay.In(body.Leg(right), () => clay.Part().Box(Slate, new Vector3(outwards * 0.02f, -0.125f, 0.015f), new Vector3(0.085f, 0.105f, 0.105f), 0.045f));
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Ball(Slate, new Vector3(outwards * 0.05f, -0.04f, 0), 0.08f);
                clay.Part().Box(Rock, new Vector3(outwards * 0.035f, -0.18f, 0), new Vector3(0.088f), 0.055f, turn: new Vector3(0, 15, 0));
                // Comes after the fist, in the same arm space, and is called for both arms: the
                // side is passed on so that the prop can depend on it.
                Props.Shape(clay, pose.Prop, right);
            });
        }

        clay.In(body.Trunk, () =>
        {
            clay.Part().Box(Rock, new Vector3(0, 0.34f, 0), new Vector3(0.2f, 0.16f, 0.175f), 0.12f);
            clay.Paint(() => clay.Box(Moss, new Vector3(0, 0.2f, 0), new Vector3(0.3f, 0.05f, 0.3f), 0, turn: new Vector3(0, 0, 7)));
            // The crystal's centre is at z 0.175, just the half depth of the trunk's box, so half
            // of it stands out of the chest.
            clay.Part().Crystal(Rune, new Vector3(0, 0.345f, 0.175f), 0.036f, 0.062f, 4, 0.1f);
        });
        clay.In(body.Head, () =>
        {
            clay.Part().Box(Rock, new Vector3(0, 0.18f, 0), new Vector3(0.285f, 0.22f, 0.24f), 0.165f);
            // Has to come before ShapeMoss, whose first Part() ends the work on the face.
            Eyes.Paint(clay, pose.Face);
            ShapeMoss(clay, pose);
        });
    }

    private static void ShapeMoss(Clay clay, Pose pose)
    {
        clay.Part().Ball(Moss, new Vector3(0, 0.35f, -0.015f), new Vector3(0.275f, 0.1f, 0.245f));
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)
            [(-0.18f, 0.31f, 0.15f), (-0.07f, 0.33f, 0.185f), (0.14f, 0.335f, 0.16f), (-0.25f, 0.28f, -0.02f), (0.25f, 0.3f, 0.02f), (0.15f, 0.28f, -0.18f), (0, 0.26f, -0.2f), (-0.15f, 0.3f, -0.17f)])
        {
            // These lumps have no Part() of their own, so they blend into the cap and break up its
            // smooth edge.
            clay.Ball(Moss, new Vector3(x, y, z), 0.07f, 0.04f);
        }

        // The leaves are placed from this point, so stalk and leaves sway together while the root
        // at y 0.42 stays inside the moss, which reaches 0.45.
        var top = new Vector3(pose.Sway * 0.025f, 0.52f, -0.02f);
        clay.Part().Limb(Leaf, new Vector3(0, 0.42f, -0.02f), top, 0.02f, 0.016f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The sign of side mirrors the tilt: at Flap 0.5 the leaves stand at -30 and 30.
            clay.Ball(Leaf, top + new Vector3(side * 0.075f, 0.025f, 0), new Vector3(0.08f, 0.028f, 0.05f), 0.01f, new Vector3(0, 0, side * (24 + pose.Flap * 12)));
        }
    }
}
