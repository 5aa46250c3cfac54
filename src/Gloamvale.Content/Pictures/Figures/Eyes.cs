using System.Numerics;
using Gloamvale.Content.Pictures.Marching;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>Faces painted onto a rounded front that points to z.</summary>
/// <param name="Spread">Distance of each eye from the middle.</param>
/// <param name="Height">Height of the eyes.</param>
/// <param name="Front">Where the surface lies at the eyes.</param>
internal sealed record Eyes(float Spread, float Height, float Front)
{
    private static readonly Material Dark = new(Palette.Parse("#241A33")) { Flat = true };
    private static readonly Material Shine = new(Vector3.One) { Flat = true };

    public float Size { get; init; } = 0.05f;
    public float Tallness { get; init; } = 1.65f;

    /// <summary>Colour that glimmers in the lower half of the eye.</summary>
    public Material Iris { get; init; } = new(Palette.Parse("#6A4FA0")) { Flat = true };
    public Material? Blush { get; init; }
    public Material Brow { get; init; } = Dark;
    public bool Mouth { get; init; } = true;

    public void Paint(Clay clay, Face face) => clay.Paint(() =>
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            if (Blush is not null)
                Spot(clay, Blush, side * Spread * 1.62f, Height - Size * 2.1f, Size * 1.05f, Size * 0.62f);
            PaintEye(clay, face, side);
        }
        if (Mouth)
            PaintMouth(clay, face);
    });

    private void PaintEye(Clay clay, Face face, float side)
    {
        var x = side * Spread;
        switch (face)
        {
            case Face.Asleep or Face.Yawning:
                Line(clay, Dark, new Vector2(x - Size, Height - Size * 0.3f), new Vector2(x, Height - Size * 0.75f), new Vector2(x + Size, Height - Size * 0.3f));
                break;
            case Face.Happy:
                Line(clay, Dark, new Vector2(x - Size, Height - Size * 0.5f), new Vector2(x, Height + Size * 0.5f), new Vector2(x + Size, Height - Size * 0.5f));
                break;
            case Face.Hurt:
                Line(clay, Dark, new Vector2(x + side * Size, Height + Size * 0.8f), new Vector2(x - side * Size * 0.7f, Height), new Vector2(x + side * Size, Height - Size * 0.8f));
                break;
            default:
                var tall = Size * Tallness * (face == Face.Surprised ? 1.15f : 1);
                Spot(clay, Dark, x, Height, Size, tall);
                Spot(clay, Iris, x, Height - tall * 0.45f, Size * 0.66f, tall * 0.42f);
                Spot(clay, Shine, x - Size * 0.3f, Height + tall * 0.42f, Size * 0.42f, Size * 0.48f);
                if (face == Face.Fierce)
                    Line(clay, Brow, new Vector2(x + side * Size * 1.3f, Height + tall * 1.35f), new Vector2(x, Height + tall * 1.05f), new Vector2(x - side * Size * 1.25f, Height + tall * 0.75f));
                break;
        }
    }

    private void PaintMouth(Clay clay, Face face)
    {
        var y = Height - Size * 2.75f;
        switch (face)
        {
            case Face.Surprised or Face.Hurt:
                Spot(clay, Dark, 0, y, Size * 0.5f, Size * 0.6f);
                break;
            case Face.Happy or Face.Yawning:
                Spot(clay, Dark, 0, y, Size * 0.8f, Size * (face == Face.Happy ? 0.6f : 0.95f));
                break;
            default:
                Line(clay, Dark, new Vector2(-Size * 0.55f, y + Size * 0.15f), new Vector2(0, y - Size * 0.1f), new Vector2(Size * 0.55f, y + Size * 0.15f));
                break;
        }
    }

    private void Spot(Clay clay, Material material, float x, float y, float width, float height) =>
        clay.Ball(material, new Vector3(x, y, Front), new Vector3(width, height, Front * 0.6f));

    private void Line(Clay clay, Material material, Vector2 a, Vector2 b, Vector2 c)
    {
        foreach (var (from, to) in (ReadOnlySpan<(Vector2, Vector2)>)[(a, b), (b, c)])
        {
            // A flat upright plate through the surface leaves a line on it.
            var middle = (from + to) / 2;
            var along = to - from;
            clay.Box(material, new Vector3(middle, Front), new Vector3(along.Length() / 2 + Size * 0.12f, Size * 0.2f, Front * 0.6f), Size * 0.1f,
                turn: new Vector3(0, 0, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI));
        }
    }
}
