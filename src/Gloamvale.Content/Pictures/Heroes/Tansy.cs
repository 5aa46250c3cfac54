/*
 * Models a girl in a skirt with a big spoon on her back, in the joint spaces of a Biped and with
 * motions and gear taken from Companion. Shape does legs and arms one side at a time, then
 * ShapeTrunk adds dress, apron and spoon, and the head is finished by ShapeHair. Colours and cuts
 * apply to the part begun last, so the apron is painted before the sash and the eyes before the
 * hair.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Heroes;

/// <summary>The baker's girl: two buns of hair, a wide skirt with an apron, and a spoon as long as herself.</summary>
internal sealed class Tansy() : Companion("player_02")
{
    private static readonly Material Skin = new(Palette.Parse("#DDA476")) { Gloss = 0.05f, Shade = Palette.Parse("#A9685C") };
    private static readonly Material Hair = new(Palette.Parse("#5B3550")) { Gloss = 0.2f, Shade = Palette.Parse("#33203F") };
    private static readonly Material Dress = new(Palette.Parse("#F6C343")) { Gloss = 0.08f, Shade = Palette.Parse("#C9773A") };
    private static readonly Material Linen = new(Palette.Parse("#FFF8EC")) { Gloss = 0.05f };
    private static readonly Material Ribbon = new(Palette.Parse("#E8434A")) { Gloss = 0.1f };
    private static readonly Material Wood = new(Palette.Parse("#D9A566")) { Gloss = 0.15f };

    private static readonly Eyes Eyes = new(0.105f, 0.115f, 0.255f)
    {
        Size = 0.047f,
        Iris = new Material(Palette.Parse("#E09A32")) { Flat = true },
        Blush = new Material(Palette.Parse("#E9806E")) { Gloss = 0 },
    };

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose);
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Limb(Linen, Vector3.Zero, new Vector3(0, -0.14f, 0), 0.05f, 0.045f);
                clay.Part().Ball(Ribbon, new Vector3(0, -0.18f, 0.035f), new Vector3(0.066f, 0.05f, 0.1f));
            });
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Ball(Dress, new Vector3(0, -0.035f, 0), 0.072f);
                clay.Part().Limb(Skin, new Vector3(0, -0.07f, 0), new Vector3(0, -0.19f, 0.005f), 0.04f, 0.056f);
                Props.Shape(clay, pose.Prop, right);
            });
        }

        clay.In(body.Trunk, () => ShapeTrunk(clay, pose));
        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Skin, new Vector3(0, 0.175f, 0), new Vector3(0.275f, 0.245f, 0.25f));
            // Blends into the ball above to fill out the cheeks and chin, and is added before the
            // eyes so that they are painted on the finished face.
            clay.Ball(Skin, new Vector3(0, 0.09f, 0.03f), new Vector3(0.25f, 0.15f, 0.215f), 0.06f);
            Eyes.Paint(clay, pose.Face);
            ShapeHair(clay, pose);
        });
    }

    private static void ShapeTrunk(Clay clay, Pose pose)
    {
        clay.Part().Limb(Dress, new Vector3(0, 0.3f, 0), new Vector3(0, 0.44f, 0), 0.13f, 0.1f);
        // Part of the same piece as the bodice, so the skirt flows out of the waist. Its centre
        // shifts with Sway, while the bodice stays with the trunk.
        clay.Disc(Dress, new Vector3(pose.Sway * 0.015f, 0.19f, 0), 0.235f, 0.045f, 0.04f, 0.14f);
        clay.Paint(() =>
        {
            clay.Box(Linen, new Vector3(0, 0.3f, 0.2f), new Vector3(0.07f, 0.14f, 0.15f), 0.02f);
            clay.Ball(Linen, new Vector3(0, 0.26f, 0.22f), new Vector3(0.14f, 0.1f, 0.2f));
        });
        clay.Part().Ring(Ribbon, new Vector3(0, 0.335f, 0), 0.132f, 0.02f);
        // The spoon is modelled upright about its own origin, then tilted, then moved behind the
        // back to z -0.2. Moving it first would swing it round the trunk's origin.
        clay.In(Clay.Turn(new Vector3(-12, 0, -42)) * Matrix4x4.CreateTranslation(0, 0.34f, -0.2f), () =>
        {
            clay.Part().Limb(Wood, new Vector3(0, -0.28f, 0), new Vector3(0, 0.5f, 0), 0.03f, 0.024f);
            clay.Ball(Wood, new Vector3(0, 0.6f, 0), new Vector3(0.105f, 0.14f, 0.05f), 0.03f);
            // The hollow sits 0.04 further forward than the bowl. It reaches back to z -0.01 and
            // the bowl to -0.05, which leaves a wall of 0.04 behind it.
            clay.Carve(() => clay.Ball(Wood, new Vector3(0, 0.605f, 0.04f), new Vector3(0.082f, 0.115f, 0.05f)));
        });
    }

    private static void ShapeHair(Clay clay, Pose pose)
    {
        clay.Part().Ball(Hair, new Vector3(0, 0.235f, -0.035f), new Vector3(0.3f, 0.26f, 0.285f));
        // Clears the hair from the face. The two locks of the fringe are added afterwards, so that
        // they hang into the opening without being cut.
        clay.Carve(() => clay.Ball(Hair, new Vector3(0, 0.08f, 0.3f), new Vector3(0.27f, 0.22f, 0.29f), 0.02f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Ball(Hair, new Vector3(side * 0.125f, 0.315f, 0.165f), new Vector3(0.165f, 0.08f, 0.1f), 0.015f, new Vector3(0, side * 25, side * -28));
        }

        // A ring lies flat unless it is turned. At 96 degrees it stands up across the head as a
        // hairband, leaning a little past upright.
        clay.Part().Ring(Ribbon, new Vector3(0, 0.235f, -0.02f), 0.268f, 0.032f, turn: new Vector3(96, 0, 0));
        // The buns sit low, so that they show under every hat.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Both balls of a bun are placed from this point, so Flap lifts them as one. The bun's
            // inner edge, 0.335 - 0.095 = 0.24, is well inside the hair's 0.3, so no gap shows.
            var middle = new Vector3(side * 0.335f, 0.1f + pose.Flap * 0.012f, -0.04f);
            clay.Part().Ball(Hair, middle, new Vector3(0.095f, 0.125f, 0.125f));
            clay.Part().Ball(Hair, middle + new Vector3(side * 0.065f, 0, 0), new Vector3(0.06f, 0.072f, 0.072f));
        }
    }
}
