/*
 * Models the player's figure in clay for any pose and says where its gear sits. Shape and Gear
 * each build a Biped from the same pose, so held things follow the very joints that the limbs use.
 * Shape works from the legs through trunk and arms to the head, and each piece is written in the
 * space of its joint. The face is painted on the bare skin before the hair is laid around it.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>The player's character: wild auburn hair, a long red scarf, a blue tunic.</summary>
internal sealed class Hero() : Figure("player_00")
{
    private static readonly Material Skin = new(Palette.Parse("#FFDDBF")) { Gloss = 0.05f, Shade = Palette.Parse("#D9968C") };
    private static readonly Material Hair = new(Palette.Parse("#D0702F")) { Gloss = 0.16f, Shade = Palette.Parse("#7E3440") };
    private static readonly Material Tunic = new(Palette.Parse("#3D8FD9")) { Gloss = 0.08f };
    private static readonly Material Trim = new(Palette.Parse("#FFF0CE")) { Gloss = 0.05f };
    private static readonly Material Scarf = new(Palette.Parse("#EE4B45")) { Gloss = 0.1f };
    private static readonly Material Leather = new(Palette.Parse("#8A5535")) { Gloss = 0.2f };
    private static readonly Material Gold = new(Palette.Parse("#F6C64F")) { Gloss = 0.6f };
    private static readonly Material Trousers = new(Palette.Parse("#4A4675")) { Gloss = 0.05f };

    /// <summary>
    /// Inside this class the name Eyes means this field, not only the type. Front lies slightly
    /// ahead of the skin, and the painted shapes reach back into it, so changing the head's size in
    /// Shape means checking these measures too. The brow has the same colour as the hair's shade.
    /// </summary>
    private static readonly Eyes Eyes = new(0.105f, 0.115f, 0.255f)
    {
        Size = 0.046f,
        Iris = new Material(Palette.Parse("#3E9FD0")) { Flat = true },
        Blush = new Material(Palette.Parse("#FFA893")) { Gloss = 0 },
        Brow = new Material(Palette.Parse("#7E3440")) { Flat = true },
    };

    public override IReadOnlyList<Motion> Motions { get; } =
        [HumanMotions.Walk(12), HumanMotions.Strike(7, 26), HumanMotions.Recoil(), HumanMotions.Shoot(), .. HumanMotions.Daily()];

    /// <summary>
    /// The matrices apply from left to right: first the turn in the hand, then the way down the
    /// arm, then the arm itself. The weapon's offset of -0.19 matches the hand that Shape puts
    /// there, so the two must change together.
    /// </summary>
    public override Gear Gear(Pose pose)
    {
        var body = new Biped(pose);
        return new Gear(
            Clay.Turn(new Vector3(pose.Wrist, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.19f, 0.01f) * body.Arm(right: true),
            Clay.Turn(new Vector3(0, 62, 0)) * Matrix4x4.CreateTranslation(0.05f, -0.14f, 0.05f) * body.Arm(right: false),
            Matrix4x4.CreateTranslation(0, 0.035f, -0.01f) * Clay.Turn(new Vector3(-5, 0, 0)) * body.Head);
    }

    /// <summary>
    /// The boots are fitted to the ground: the hip at 0.23, less 0.165 to the boot's centre and
    /// 0.065 to its sole, gives 0. Changing the hip or the boot alone makes the figure float or
    /// sink.
    /// </summary>
    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose);
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Leg(right), () =>
            {
                clay.Part().Limb(Trousers, new Vector3(0, 0.03f, 0), new Vector3(0, -0.11f, 0), 0.07f, 0.06f);
                clay.Part().Ball(Leather, new Vector3(0, -0.165f, 0.03f), new Vector3(0.074f, 0.065f, 0.11f));
                // Stays in the part begun for the boot, so this cuff and the boot form one piece.
                clay.Ball(Leather, new Vector3(0, -0.11f, 0), new Vector3(0.076f, 0.038f, 0.076f), 0.03f);
            });
        }
        clay.In(body.Trunk, () => ShapeTrunk(clay, pose));
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Tunic, Vector3.Zero, new Vector3(0, -0.11f, 0), 0.055f, 0.066f);
                clay.Part().Ring(Trim, new Vector3(0, -0.145f, 0), 0.046f, 0.02f);
                clay.Part().Ball(Skin, new Vector3(0, -0.19f, 0.005f), 0.058f);
                // Shaped in the arm's own space, so a prop swings with the hand; the side tells
                // Props which hand is being drawn.
                Props.Shape(clay, pose.Prop, right);
            });
        }
        clay.In(body.Head, () =>
        {
            clay.Part();
            clay.Ball(Skin, new Vector3(0, 0.175f, 0), new Vector3(0.275f, 0.245f, 0.25f));
            clay.Ball(Skin, new Vector3(0, 0.1f, 0.03f), new Vector3(0.235f, 0.155f, 0.215f), 0.06f);
            Eyes.Paint(clay, pose.Face);
            ShapeHair(clay, pose);
        });
    }

    /// <summary>
    /// Heights here count from the ground, because Biped.Trunk turns about the hip and is no change
    /// at all for an upright pose without bob.
    /// </summary>
    private static void ShapeTrunk(Clay clay, Pose pose)
    {
        clay.Part().Limb(Tunic, new Vector3(0, 0.27f, 0), new Vector3(0, 0.43f, 0), 0.15f, 0.1f);
        clay.Disc(Tunic, new Vector3(0, 0.225f, 0), 0.18f, 0.04f, 0.03f, 0.08f);
        // The disc is far wider than the tunic, 0.4 against 0.18, because it only colours a band
        // where it meets the cloth and adds no shape.
        clay.Paint(() => clay.Disc(Trim, new Vector3(0, 0.2f, 0), 0.4f, 0.025f, 0));
        clay.Part().Ring(Leather, new Vector3(0, 0.305f, 0), 0.146f, 0.024f);
        // The buckle's front is at 0.166 + 0.014 = 0.18, just beyond the belt's 0.146 + 0.024 =
        // 0.17, so it stands out.
        clay.Part().Box(Gold, new Vector3(0, 0.305f, 0.166f), new Vector3(0.034f, 0.03f, 0.014f), 0.01f);
        clay.Part().Ring(Scarf, new Vector3(0, 0.475f, 0), 0.1f, 0.05f, turn: new Vector3(6, 0, 0));
        // The scarf's two ends trail behind and answer every step; under someone who lies on them they are flat.
        var away = pose.Fall < 0 ? 1 + pose.Fall * 0.008f : 1;
        // With a Fall of -90 the factor is 1 - 0.72 = 0.28, which draws the tips in from 0.27 to
        // about 0.076 behind the body. The root at the neck is not scaled.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Sway counts 0, 0.03 and 0.07 along the chain, so the tip swings widest while the
            // root stays put. The last side * 0.03 lets one end hang 0.06 lower than the other.
            clay.Chain(Scarf,
            [
                (new Vector3(side * 0.03f, 0.46f, -0.11f), 0.04f),
                (new Vector3(side * 0.075f + pose.Sway * 0.03f, 0.38f + pose.Flap * 0.02f, -0.2f * away), 0.045f),
                (new Vector3(side * 0.1f + pose.Sway * 0.07f, 0.27f + pose.Flap * 0.05f + side * 0.03f, -0.27f * away), 0.05f),
            ], 0.02f);
        }
    }

    /// <summary>
    /// Works in the head's space. The hair needs a part of its own before the window is carved,
    /// since that window also covers the place of the face. The fringe comes after the carving
    /// because its tips hang into the opening. Only the tuft at the end answers the pose's Sway and
    /// Flap.
    /// </summary>
    private static void ShapeHair(Clay clay, Pose pose)
    {
        clay.Part();
        clay.Ball(Hair, new Vector3(0, 0.25f, -0.04f), new Vector3(0.31f, 0.265f, 0.29f));
        clay.Ball(Hair, new Vector3(0, 0.13f, -0.13f), new Vector3(0.25f, 0.16f, 0.17f), 0.08f);
        // The face looks out of a soft window between the fringe and the cheeks.
        clay.Carve(() => clay.Ball(Hair, new Vector3(0, 0.06f, 0.3f), new Vector3(0.26f, 0.185f, 0.29f), 0.02f));
        // Each lock of the fringe keeps an edge of its own.
        foreach (var (x, low, width) in (ReadOnlySpan<(float, float, float)>)[(-0.2f, 0.2f, 0.062f), (-0.085f, 0.185f, 0.07f), (0.05f, 0.175f, 0.075f), (0.17f, 0.215f, 0.062f)])
        {
            // Locks start close together at the crown and spread out, and their depth shrinks with
            // the distance from the middle to follow the round forehead. For x = -0.2 the lock
            // runs from -0.05 over -0.16 to a tip at -0.16, with a depth of 0.211. The added 0.04
            // sweeps all tips to one side.
            clay.Chain(Hair,
            [
                (new Vector3(x * 0.35f + 0.02f, 0.44f, 0.06f), width * 0.9f), (new Vector3(x * 0.85f + 0.01f, 0.33f, 0.205f - MathF.Abs(x) * 0.2f), width),
                (new Vector3(x + 0.04f, low, 0.275f - MathF.Abs(x + 0.04f) * 0.4f), 0.008f),
            ], 0.012f);
        }

        // Three mirrored locks on each side, set further back one after the other, all thinning to
        // 0.01 at the tip.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            clay.Limb(Hair, new Vector3(side * 0.26f, 0.24f, 0.01f), new Vector3(side * 0.285f, 0.03f, 0.01f), 0.06f, 0.01f, 0.03f);
            clay.Limb(Hair, new Vector3(side * 0.22f, 0.22f, -0.08f), new Vector3(side * 0.37f, 0.09f, -0.13f), 0.1f, 0.01f, 0.05f);
            clay.Limb(Hair, new Vector3(side * 0.16f, 0.16f, -0.16f), new Vector3(side * 0.25f, 0.0f, -0.27f), 0.1f, 0.01f, 0.05f);
        }
        // Fills the gap between the two rearmost locks; its tip is slightly off the middle, which
        // breaks the symmetry.
        clay.Limb(Hair, new Vector3(0, 0.16f, -0.2f), new Vector3(0.03f, -0.01f, -0.33f), 0.11f, 0.01f, 0.05f);
        // One stubborn tuft.
        clay.Chain(Hair,
        [
            (new Vector3(0.02f, 0.47f, -0.04f), 0.055f),
            (new Vector3(0.05f + pose.Sway * 0.02f, 0.57f, -0.05f), 0.04f),
            (new Vector3(0.15f + pose.Sway * 0.05f, 0.62f + pose.Flap * 0.02f, -0.03f), 0.008f),
        ], 0.04f);
    }
}
