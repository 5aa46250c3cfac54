/*
 * Paints a face onto the front of a head from a few measures and an expression. Paint takes the
 * two sides in turn, laying the blush and then the eye, and adds the mouth last. PaintEye and
 * PaintMouth choose their shapes by Face, and everything ends in Spot for ovals or Line for curved
 * strokes. Offsets within an eye or mouth are multiples of Size, so features grow with it, while
 * Spread, Height and Front place them. Details are laid after the darker shapes they sit on, so
 * the order of calls matters.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>Faces painted onto a rounded front that points to z.</summary>
/// <param name="Spread">Distance of each eye from the middle.</param>
/// <param name="Height">Height of the eyes.</param>
/// <param name="Front">Where the surface lies at the eyes.</param>
internal sealed record Eyes(float Spread, float Height, float Front)
{
    private static readonly Material Dark = new(Palette.Parse("#241A33")) { Flat = true };
    private static readonly Material Tear = new(Palette.Parse("#8FDCFF")) { Flat = true };
    private static readonly Material Tongue = new(Palette.Parse("#E8607A")) { Flat = true };
    private static readonly Material Shine = new(Vector3.One) { Flat = true };

    /// <summary>
    /// The unit for the features: an open eye is this wide from its centre to its edge.
    /// </summary>
    public float Size { get; init; } = 0.05f;
    /// <summary>
    /// Height of an open eye as a multiple of Size: 0.05 * 1.65 gives 0.0825 from the centre up.
    /// </summary>
    public float Tallness { get; init; } = 1.65f;

    /// <summary>Colour that glimmers in the lower half of the eye.</summary>
    public Material Iris { get; init; } = new(Palette.Parse("#6A4FA0")) { Flat = true };
    /// <summary>
    /// Null leaves the cheeks bare.
    /// </summary>
    public Material? Blush { get; init; }
    public Material Brow { get; init; } = Dark;
    public bool Mouth { get; init; } = true;

    /// <summary>
    /// The side is -1 or 1 and serves as a sign: multiplied into x it mirrors a shape, and PaintEye
    /// also tests it for faces whose eyes differ.
    /// </summary>
    public void Paint(Clay clay, Face face) => clay.Paint(() =>
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            if (Blush is not null)
            {
                Spot(clay, Blush, side * Spread * 1.62f, Height - Size * 2.1f, Size * 1.05f, Size * 0.62f);
            }

            PaintEye(clay, face, side);
        }
        if (Mouth)
        {
            PaintMouth(clay, face);
        }
    });

    private void PaintEye(Clay clay, Face face, float side)
    {
        var x = side * Spread;
        switch (face)
        {
            // A lid that sags in the middle, whereas the happy eye below arches upwards.
            case Face.Asleep or Face.Yawning or Face.Shut:
                Line(clay, Dark, new Vector2(x - Size, Height - Size * 0.3f), new Vector2(x, Height - Size * 0.75f), new Vector2(x + Size, Height - Size * 0.3f));
                break;
            case Face.Happy:
                Line(clay, Dark, new Vector2(x - Size, Height - Size * 0.5f), new Vector2(x, Height + Size * 0.5f), new Vector2(x + Size, Height - Size * 0.5f));
                break;
            case Face.Crying:
                Spot(clay, Tear, x + side * Size * 0.2f, Height - Size * 2.1f, Size * 0.5f, Size * 1.7f);
                Line(clay, Dark, new Vector2(x - Size * 1.1f, Height), new Vector2(x, Height - Size * 0.55f), new Vector2(x + Size * 1.1f, Height));
                // The inner end of the brow is the higher one, 1.75 against 1.05, which looks sad;
                // the fierce brow further down slopes the other way.
                Line(clay, Brow, new Vector2(x - side * Size, Height + Size * 1.75f), new Vector2(x, Height + Size * 1.5f), new Vector2(x + side * Size, Height + Size * 1.05f));
                break;
            case Face.Hurt:
            // The condition belongs to Wincing alone: Hurt squeezes both eyes, with the tips
            // pointing to the middle, while a wincing face squeezes the eye at negative x and its
            // other eye goes on to the default case.
            case Face.Wincing when side < 0:
                Line(clay, Dark, new Vector2(x + side * Size, Height + Size * 0.8f), new Vector2(x - side * Size * 0.7f, Height), new Vector2(x + side * Size, Height - Size * 0.8f));
                break;
            case Face.Dazed:
                // Three ovals of shrinking size, 1.25, 1.02 and 0.22, leave a thin dark ring with
                // a dot in it; another order would bury the smaller ones.
                Spot(clay, Dark, x, Height, Size * 1.25f, Size * 1.35f);
                Spot(clay, Shine, x, Height, Size * 1.02f, Size * 1.12f);
                Spot(clay, Dark, x, Height, Size * 0.22f, Size * 0.24f);
                break;
            case Face.HalfShut:
                PaintOpenEye(clay, x, Size * Tallness * 0.5f);
                break;
            default:
                // Calm, Smiling, Puzzled and Fierce keep the full height. The brows below are
                // placed by this value, so they move with the lid.
                var tall = Size * Tallness * (face == Face.Surprised ? 1.15f : face == Face.Wincing ? 0.75f : 1);
                PaintOpenEye(clay, x, tall);
                if (face is Face.Fierce or Face.Wincing)
                {
                    Line(clay, Brow, new Vector2(x + side * Size * 1.3f, Height + tall * 1.35f), new Vector2(x, Height + tall * 1.05f), new Vector2(x - side * Size * 1.25f, Height + tall * 0.75f));
                }

                // A puzzled face raises only the brow at positive x.
                if (face == Face.Surprised || (face == Face.Puzzled && side > 0))
                {
                    Line(clay, Brow, new Vector2(x - Size, Height + tall * 1.45f), new Vector2(x, Height + tall * 1.65f), new Vector2(x + Size, Height + tall * 1.45f));
                }

                break;
        }
    }

    private void PaintOpenEye(Clay clay, float x, float tall)
    {
        Spot(clay, Dark, x, Height, Size, tall);
        // Reaches from 0.87 to 0.03 of the eye's height below its centre, so the colour stays in
        // the lower half.
        Spot(clay, Iris, x, Height - tall * 0.45f, Size * 0.66f, tall * 0.42f);
        // Both eyes have their highlights on the same side instead of mirrored, as if lit by one
        // light. The limit of 0.4 * tall matters once tall is under 1.2 * Size: a half-shut eye of
        // 0.825 * Size gets 0.33 instead of 0.48.
        Spot(clay, Shine, x - Size * 0.3f, Height + tall * 0.42f, Size * 0.42f, MathF.Min(Size * 0.48f, tall * 0.4f));
        Spot(clay, Shine, x + Size * 0.34f, Height - tall * 0.42f, Size * 0.17f, Size * 0.19f);
    }

    private void PaintMouth(Clay clay, Face face)
    {
        var y = Height - Size * 2.75f;
        switch (face)
        {
            case Face.Surprised or Face.Hurt:
                Spot(clay, Dark, 0, y, Size * 0.5f, Size * 0.6f);
                break;
            case Face.Smiling:
                PaintSmile(clay, y, width: 1.15f, curves: 3);
                break;
            case Face.Happy:
                PaintSmile(clay, y, width: 1.35f, curves: 4);
                break;
            case Face.Yawning:
                Spot(clay, Dark, 0, y, Size * 1.15f, Size * 1.1f);
                Spot(clay, Tongue, 0, y - Size * 0.4f, Size * 0.75f, Size * 0.34f);
                break;
            case Face.Crying or Face.Dazed:
                Spot(clay, Dark, 0, y - Size * 0.1f, Size * 0.9f, Size * 0.5f);
                break;
            case Face.Wincing:
                // The two strokes share the point at 0.2, -0.1, so they read as one wavy mouth.
                Line(clay, Dark, new Vector2(-Size * 0.8f, y), new Vector2(-Size * 0.2f, y + Size * 0.25f), new Vector2(Size * 0.2f, y - Size * 0.1f));
                Line(clay, Dark, new Vector2(Size * 0.2f, y - Size * 0.1f), new Vector2(Size * 0.5f, y + Size * 0.2f), new Vector2(Size * 0.8f, y));
                break;
            case Face.Fierce:
                Line(clay, Dark, new Vector2(-Size * 0.6f, y - Size * 0.15f), new Vector2(0, y + Size * 0.15f), new Vector2(Size * 0.6f, y - Size * 0.15f));
                break;
            case Face.Puzzled:
                Line(clay, Dark, new Vector2(-Size * 0.5f, y - Size * 0.1f), new Vector2(0, y), new Vector2(Size * 0.5f, y + Size * 0.25f));
                break;
            // Calm, Asleep, HalfShut and Shut share this faint smile.
            default:
                Line(clay, Dark, new Vector2(-Size * 0.72f, y + Size * 0.2f), new Vector2(0, y - Size * 0.15f), new Vector2(Size * 0.72f, y + Size * 0.2f));
                break;
        }
    }

    // Curves that share their raised corners and hang lower and lower make a crescent.
    private void PaintSmile(Clay clay, float y, float width, int curves)
    {
        // Each curve hangs 0.3 * Size lower than the last, less than the 0.38 thickness of a
        // stroke, so no gap opens between them in the middle. Four curves reach 1.32 * Size below
        // the corners.
        var corner = new Vector2(Size * width, y + Size * 0.75f);
        var lowest = corner.Y;
        for (var i = 0; i < curves; i++)
        {
            lowest = corner.Y - Size * (0.42f + i * 0.3f);
            Line(clay, Dark, corner with { X = -corner.X }, new Vector2(0, lowest), corner);
        }

        // Uses the depth of the last curve, so the tongue rests at the bottom of the mouth however
        // many curves there are.
        Spot(clay, Tongue, 0, lowest + Size * 0.14f, Size * width * 0.42f, Size * curves * 0.07f);
    }

    /// <summary>
    /// The depth grows with Front, so an oval still meets the surface where the head curves away
    /// behind Front.
    /// </summary>
    private void Spot(Clay clay, Material material, float x, float y, float width, float height) =>
        clay.Ball(material, new Vector3(x, y, Front), new Vector3(width, height, Front * 0.6f));

    // A curve through three points, laid onto the surface as short upright plates that cut into it.
    private void Line(Clay clay, Material material, Vector2 a, Vector2 b, Vector2 c)
    {
        const int Pieces = 5;
        // Chosen so that the curve passes through b at its halfway point: a / 4 + bend / 2 + c / 4
        // = b. Using b itself as the control point would bring the curve only half as far towards
        // it.
        var bend = b * 2 - (a + c) / 2;
        var from = a;
        for (var i = 1; i <= Pieces; i++)
        {
            var t = (float)i / Pieces;
            var to = Vector2.Lerp(Vector2.Lerp(a, bend, t), Vector2.Lerp(bend, c, t), t);
            var along = to - from;
            // Each plate is lengthened by 0.13 * Size at both ends, so neighbours overlap at the
            // bends. The angle is turned into degrees for the box.
            clay.Box(material, new Vector3((from + to) / 2, Front), new Vector3(along.Length() / 2 + Size * 0.13f, Size * 0.19f, Front * 0.6f), Size * 0.16f,
                turn: new Vector3(0, 0, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI));
            from = to;
        }
    }
}
