/*
 * Models the things that figures hold, in the space of one arm, where the hand lies roughly 0.2
 * below the origin. Shape is told which arm it is working on and adds clay only if the prop
 * belongs to that hand: the bow to the left, the others to the right. It receives no Pose, so a
 * prop keeps a fixed tilt against the arm and moves only as the arm's space moves.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>Things that hands hold while they use them, put down in the space of an arm.</summary>
internal static class Props
{
    private static readonly Material Crust = new(Palette.Parse("#E0A050")) { Gloss = 0.2f };
    private static readonly Material Crumb = new(Palette.Parse("#FFE9B8")) { Gloss = 0 };
    private static readonly Material Glass = new(Palette.Parse("#C9ECF6")) { Gloss = 0.8f };
    private static readonly Material Juice = new(Palette.Parse("#E8487E")) { Gloss = 0.7f };
    private static readonly Material Cork = new(Palette.Parse("#A86F42")) { Gloss = 0 };
    private static readonly Material Paper = new(Palette.Parse("#FFF1CF")) { Gloss = 0 };
    private static readonly Material Ink = new(Palette.Parse("#7A5A9C")) { Flat = true };
    private static readonly Material Wood = new(Palette.Parse("#9A6238")) { Gloss = 0.3f };
    private static readonly Material String = new(Palette.Parse("#FFF6E0")) { Flat = true };

    public static void Shape(Clay clay, Prop prop, bool right)
    {
        // Prop.None, or a prop that belongs to the other hand, matches no case and adds nothing,
        // so a caller can ask for both arms without checking first.
        switch (prop)
        {
            case Prop.Bread when right:
                // Held by both hands, so it sits half an arm's width to the middle.
                clay.Part().Ball(Crust, new Vector3(0.1f, -0.235f, 0.02f), new Vector3(0.125f, 0.07f, 0.075f));
                clay.Paint(() =>
                {
                    foreach (var x in (ReadOnlySpan<float>)[0.05f, 0.1f, 0.15f])
                    {
                        // The cuts are spaced 0.05 apart around the loaf's own centre at x 0.1,
                        // each slanted by 20 degrees; move them along with the loaf.
                        clay.Ball(Crumb, new Vector3(x, -0.26f, 0.06f), new Vector3(0.012f, 0.06f, 0.06f), turn: new Vector3(0, 0, 20));
                    }
                });
                break;
            case Prop.Flask when right:
                // The matrix on the left applies first: the flask is tilted about its own origin
                // and then moved down to the hand. Swapping the two would swing it around the
                // shoulder end of the arm.
                clay.In(Clay.Turn(new Vector3(78, 0, 0)) * Matrix4x4.CreateTranslation(0, -0.2f, 0.05f), () =>
                {
                    clay.Part().Ball(Juice, new Vector3(0, 0.02f, 0), 0.08f);
                    clay.Limb(Glass, new Vector3(0, 0.07f, 0), new Vector3(0, 0.15f, 0), 0.034f, 0.034f, 0.02f);
                    clay.Part().Ring(Cork, new Vector3(0, 0.15f, 0), 0.028f, 0.015f);
                });
                break;
            case Prop.Scroll when right:
                clay.In(Clay.Turn(new Vector3(58, 0, 0)) * Matrix4x4.CreateTranslation(0.12f, -0.22f, 0.05f), () =>
                {
                    clay.Part().Box(Paper, new Vector3(0, 0.02f, 0), new Vector3(0.13f, 0.1f, 0.01f), 0.005f);
                    clay.Paint(() =>
                    {
                        foreach (var y in (ReadOnlySpan<float>)[-0.02f, 0.02f, 0.06f])
                        {
                            // The ink is far deeper than the sheet, 0.05 against 0.01, so that the
                            // lines reach its surface.
                            clay.Box(Ink, new Vector3(0, y, 0), new Vector3(0.09f, 0.007f, 0.05f), 0);
                        }
                    });
                    // The rolls lie 0.105 to either side of the sheet's centre at y 0.02, just
                    // beyond its edges, and their radius of 0.026 makes them overlap the paper.
                    foreach (var y in (ReadOnlySpan<float>)[-0.085f, 0.125f])
                    {
                        clay.Part().Limb(Paper, new Vector3(-0.14f, y, 0), new Vector3(0.14f, y, 0), 0.026f, 0.026f);
                    }
                });
                break;
            case Prop.Bow when !right:
                // Held slantwise, so that its curve shows from the front too.
                clay.In(Matrix4x4.CreateRotationY(0.7f), () =>
                {
                    clay.Part().Chain(Wood,
                    [
                        (new Vector3(0, -0.1f, 0.27f), 0.016f), (new Vector3(0, -0.19f, 0.17f), 0.025f), (new Vector3(0, -0.235f, 0), 0.03f),
                        (new Vector3(0, -0.19f, -0.17f), 0.025f), (new Vector3(0, -0.1f, -0.27f), 0.016f),
                    ], 0.02f);
                    // The ends repeat the first and last points of the wood, so the string must be
                    // changed together with them.
                    clay.Part().Limb(String, new Vector3(0, -0.1f, 0.27f), new Vector3(0, -0.1f, -0.27f), 0.006f, 0.006f);
                });
                break;
        }
    }
}
