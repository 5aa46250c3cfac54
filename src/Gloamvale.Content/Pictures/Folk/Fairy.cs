/*
 * Models the three fairies, which share one shape and differ in name, colours and whether they are
 * the queen. Shape asks a Biped, built from the pose, for the spaces of trunk, arms and head, and
 * fills each with clay; ShapeHead then adds the face, the hair and either a crown or a pair of
 * feelers. Flap moves the wings and, for those without a crown, the tips of the hair.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Folk;

/// <summary>A winged guide no taller than a candle.</summary>
/// <param name="name">Its name among the sprites.</param>
/// <param name="dress">Colour of the dress.</param>
/// <param name="hair">Colour of the hair.</param>
/// <param name="isQueen">Wears a crown and a long gown.</param>
internal sealed class Fairy(string name, string dress, string hair, bool isQueen = false) : Figure(name)
{
    /// <summary>
    /// Static fields are set in the order they are written, so these three are constructed before
    /// Skin, Wing and Gold have their values. Instance initialisers must not read those materials;
    /// Shape may, as it runs later.
    /// </summary>
    public static readonly Fairy Red = new("npc_00", "#F2545B", "#FFC857");
    public static readonly Fairy Blue = new("npc_01", "#4A9BEA", "#BFE8FF");
    public static readonly Fairy Queen = new("npc_02", "#B070E8", "#FFE9B0", isQueen: true);

    private static readonly Material Skin = new(Palette.Parse("#FFE2C8")) { Gloss = 0.05f, Shade = Palette.Parse("#DE9C98") };
    private static readonly Material Wing = new(Palette.Parse("#E9FBFF")) { Glow = 0.35f, Gloss = 0.6f, Opacity = 0.86f };
    private static readonly Material Gold = new(Palette.Parse("#FFD75E")) { Gloss = 0.7f };

    private readonly Material _dress = new(Palette.Parse(dress)) { Gloss = 0.15f };
    private readonly Material _hair = new(Palette.Parse(hair)) { Gloss = 0.35f };
    private readonly Eyes _eyes = new(0.09f, 0.1f, 0.215f)
    {
        Size = 0.04f, Iris = new Material(Palette.Parse(dress)) { Flat = true }, Blush = new Material(Palette.Parse("#FFAE9E")) { Gloss = 0 },
    };

    public override IReadOnlyList<Motion> Motions { get; } = [.. CreatureMotions.Flying(), CreatureMotions.Cheer(0.2f)];

    public override void Shape(Clay clay, Pose pose)
    {
        var body = new Biped(pose) { Hip = 0.16f, Shoulder = 0.32f, Neck = 0.35f, ShoulderWidth = 0.08f, LookUp = 8 };
        clay.In(body.Trunk, () =>
        {
            // The queen's gown reaches lower and flares wider, down to y 0.08 instead of 0.16.
            clay.Part().Limb(_dress, new Vector3(0, 0.33f, 0), new Vector3(0, isQueen ? 0.08f : 0.16f, -0.02f), 0.055f, isQueen ? 0.15f : 0.12f);
            clay.Part();
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Limb(Skin, new Vector3(side * 0.04f, 0.12f, -0.02f), new Vector3(side * 0.045f, -0.02f, -0.07f), 0.035f, 0.018f);
            }

            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                foreach (var (high, length) in (ReadOnlySpan<(float, float)>)[(0.62f, 0.25f), (-0.35f, 0.17f)])
                {
                    // Applied from left to right: raise or lower the wing, beat it, mirror it for
                    // the left side, then move it to the back. Flap -1, 0 and 1 give beat angles
                    // of 1, 0.5 and 0 radians. Mirroring after both rotations keeps the sides
                    // symmetrical, and the shift comes last with its own sign.
                    clay.In(Matrix4x4.CreateRotationZ(high) * Matrix4x4.CreateRotationY(0.5f - pose.Flap * 0.5f)
                        * (side > 0 ? Matrix4x4.Identity : Matrix4x4.CreateScale(-1, 1, 1)) * Matrix4x4.CreateTranslation(side * 0.03f, 0.31f, -0.07f),
                        () => clay.Part().Ball(Wing, new Vector3(length, 0, 0), new Vector3(length, length * 0.42f, 0.012f)));
                }
            }
        });
        foreach (var right in (ReadOnlySpan<bool>)[false, true])
        {
            // Arms and head are placed outside the trunk's block, since their spaces come straight
            // from the Biped; nesting them would apply the trunk's movement on top.
            clay.In(body.Arm(right), () => clay.Part().Limb(Skin, Vector3.Zero, new Vector3(0, -0.12f, 0), 0.03f, 0.03f));
        }

        clay.In(body.Head, () => ShapeHead(clay, pose));
    }

    private void ShapeHead(Clay clay, Pose pose)
    {
        clay.Part().Ball(Skin, new Vector3(0, 0.15f, 0), new Vector3(0.225f, 0.2f, 0.21f));
        _eyes.Paint(clay, pose.Face);
        clay.Part().Ball(_hair, new Vector3(0, 0.205f, -0.035f), new Vector3(0.25f, 0.215f, 0.235f));
        // Cuts the front of the hair away to free the face, leaving a fringe above it. It has to
        // follow the hair it carves.
        clay.Carve(() => clay.Ball(_hair, new Vector3(0, 0.05f, 0.25f), new Vector3(0.22f, 0.15f, 0.23f), 0.02f));
        if (isQueen)
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Chain(_hair, [(new Vector3(side * 0.19f, 0.16f, -0.06f), 0.08f), (new Vector3(side * 0.24f, -0.05f, -0.12f), 0.08f), (new Vector3(side * 0.2f, -0.25f, -0.14f), 0.02f)], 0.05f);
            }

            for (var i = -2; i <= 2; i++)
            {
                // The squares of i make an arch: the middle point runs from y 0.39 to 0.5, the
                // outermost from 0.358 to 0.42. Tips stand wider apart than bases, 0.062 against
                // 0.05 per step, so the crown opens upwards.
                clay.Part().Limb(Gold, new Vector3(i * 0.05f, 0.39f - i * i * 0.008f, 0.08f), new Vector3(i * 0.062f, 0.5f - i * i * 0.02f, 0.08f), 0.026f, 0.008f);
            }
        }
        else
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Chain(_hair, [(new Vector3(side * 0.19f, 0.3f, -0.06f), 0.06f), (new Vector3(side * 0.33f, 0.33f, -0.08f), 0.075f), (new Vector3(side * 0.36f, 0.13f + pose.Flap * 0.02f, -0.08f), 0.012f)], 0.03f);
                clay.Part().Chain(Gold, [(new Vector3(side * 0.05f, 0.4f, 0.04f), 0.009f), (new Vector3(side * 0.09f, 0.52f, 0.08f), 0.008f)], 0);
                // The bead sits just past the end of the feeler at y 0.52, so both must move
                // together.
                clay.Ball(Gold, new Vector3(side * 0.095f, 0.54f, 0.09f), 0.026f);
            }
        }
    }
}
