/*
 * Models a robed figure with a staff and a hat: Shape builds her in the joint spaces that a Biped
 * works out from the pose, going from trunk to arms to head, and Motions lists what she can be
 * shown doing. Within a space, Part() begins a new part and the Carve and Paint calls that follow
 * work on it, so the order of the calls matters. The wand and the hat come from shared tables and
 * are only placed here.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Folk;

/// <summary>She knows what the dungeon wants, and leans on her staff while it waits.</summary>
internal sealed class Witch() : Figure("npc_03")
{
    private static readonly Material Skin = new(Palette.Parse("#F6D3BE")) { Gloss = 0.05f, Shade = Palette.Parse("#C68A98") };
    private static readonly Material Hair = new(Palette.Parse("#D9CDF2")) { Gloss = 0.3f };
    private static readonly Material Robe = new(Palette.Parse("#4B3C86")) { Gloss = 0.08f };
    private static readonly Material Trim = new(Palette.Parse("#F0BE48")) { Gloss = 0.4f };
    private static readonly Eyes Eyes = new(0.1f, 0.12f, 0.245f) { Size = 0.043f, Iris = new Material(Palette.Parse("#B45AE0")) { Flat = true } };

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.TwoLegged(), CreatureMotions.Cheer(0), .. CreatureMotions.Summon()];

    /// <summary>
    /// The arms are changed on a copy of the pose. A right arm at 50 becomes 50 * 0.6 + 62 = 92,
    /// and a negative one becomes 62, so the staff arm never drops below 62. The face is still read
    /// from the pose as given.
    /// </summary>
    public override void Shape(Clay clay, Pose pose)
    {
        // Her right hand always holds the staff up in front of her.
        var body = new Biped(pose with { Arms = new Sides(pose.Arms.Left + 15, MathF.Max(pose.Arms.Right * 0.6f, 0) + 62) }) { ShoulderWidth = 0.14f };
        clay.In(body.Trunk, () =>
        {
            clay.Part().Limb(Robe, new Vector3(0, 0.14f, 0), new Vector3(0, 0.45f, 0), 0.21f, 0.09f);
            // Gives the robe a flat hem: its round lower end would reach 0.14 - 0.21 = -0.07, and
            // this box takes away what lies below 0.
            clay.Carve(() => clay.Box(Robe, new Vector3(0, -0.2f, 0), new Vector3(1, 0.2f, 1), 0));
            clay.Paint(() => clay.Disc(Trim, new Vector3(0, 0.03f, 0), 0.5f, 0.03f, 0));
            clay.Part().Ring(Trim, new Vector3(0, 0.47f, 0), 0.09f, 0.03f);
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            clay.In(body.Arm(right), () =>
            {
                clay.Part().Limb(Robe, Vector3.Zero, new Vector3(0, -0.14f, 0), 0.05f, 0.085f);
                clay.Part().Ball(Skin, new Vector3(0, -0.2f, 0), 0.05f);
                if (right)
                {
                    // Matrices act from left to right, so the wand is shrunk and tilted about its
                    // own origin before it moves to the hand at y -0.2.
                    clay.In(Matrix4x4.CreateScale(0.8f) * Clay.Turn(new Vector3(56, 0, 14)) * Matrix4x4.CreateTranslation(0, -0.2f, 0.03f), () => Things.Weapons.Wands[2](clay));
                }
            });
        }

        clay.In(body.Head, () =>
        {
            clay.Part().Ball(Skin, new Vector3(0, 0.165f, 0), new Vector3(0.25f, 0.22f, 0.24f));
            Eyes.Paint(clay, pose.Face);
            clay.Part().Ball(Hair, new Vector3(0, 0.22f, -0.04f), new Vector3(0.285f, 0.24f, 0.265f));
            // Opens the hair over the face. The skin is a part of its own, so it stays whole.
            clay.Carve(() => clay.Ball(Hair, new Vector3(0, 0.05f, 0.28f), new Vector3(0.23f, 0.17f, 0.27f), 0.02f));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Chain(Hair, [(new Vector3(side * 0.22f, 0.18f, -0.04f), 0.07f), (new Vector3(side * 0.27f, -0.05f, 0.0f), 0.07f), (new Vector3(side * 0.22f, -0.24f, 0.04f), 0.015f)], 0.04f);
            }

            clay.In(Matrix4x4.CreateTranslation(0, -0.01f, 0), () => Things.Hats.All[4](clay));
        });
    }
}
