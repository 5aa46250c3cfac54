using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Quarn;

namespace Gloamvale.Content.Pictures.Portraits;

/// <summary>
/// A close-up of a figure on one texture: the sprite "body", the sprites "01" to "09" with the face in each mood, and "01_1" and
/// "01_2" for a blink. The sprite "Face" is the part of the body that they cover.
/// </summary>
internal sealed class Portrait(Figure figure)
{
    /// <summary>Lower than over the dungeon, so that no fringe or hat hides a face.</summary>
    public static readonly Vector3 Lamp = Vector3.Normalize(new Vector3(-0.5f, 0.55f, 0.9f));

    // Half as fine again as the 360 by 426 units that a portrait fills.
    private const float Detail = 1.5f;
    private const int Width = (int)(360 * Detail);
    private const int Height = (int)(426 * Detail);
    private const int Coarseness = 6;

    private static readonly (string Name, Face Face)[] Moods =
    [
        ("01", Face.Calm), ("02", Face.Smiling), ("03", Face.Fierce), ("04", Face.Dazed), ("05", Face.Crying), ("06", Face.Surprised),
        ("07", Face.Wincing), ("08", Face.Puzzled), ("09", Face.Happy), ("01_1", Face.HalfShut), ("01_2", Face.Shut),
    ];

    /// <summary>Pixels of the finest detail for one floor cell of the figure.</summary>
    public float Zoom { get; init; } = 360 * Detail / 0.86f;

    /// <summary>The height, in cells, that lies on the lower edge of the picture.</summary>
    public float Bottom { get; init; } = 0.2f;

    /// <summary>How far the arms stand off. Whatever reaches the side of the picture ends there in a straight edge.</summary>
    public float ArmsOut { get; init; } = 22;

    /// <summary>How far wings are raised.</summary>
    public float Flap { get; init; }

    public (byte[] Sheet, SpriteSheet Cuts) Draw()
    {
        var body = Paint(Face.Calm, 1, 0, 0, Width, Height);
        var face = FindFace();
        var faces = new Picture[Moods.Length];
        Parallel.For(0, Moods.Length, i => faces[i] = Paint(Moods[i].Face, 1, face.X, face.Y, face.Width, face.Height));
        var sheet = Sheet.Pack([body, .. faces]);
        SpriteArea Cut(string name, int index, int width, int height) => new(name, sheet.Places[index].X, sheet.Places[index].Y, width, height);
        return (sheet.ToPng(), new SpriteSheet(100 * Detail,
        [
            Cut("body", 0, Width, Height),
            new SpriteArea("Face", sheet.Places[0].X + face.X, sheet.Places[0].Y + face.Y, face.Width, face.Height),
            .. Moods.Select((mood, i) => Cut(mood.Name, i + 1, face.Width, face.Height)),
        ]));
    }

    /// <summary>The smallest box that holds all differences between the moods, found on small pictures.</summary>
    private (int X, int Y, int Width, int Height) FindFace()
    {
        var (width, height) = (Width / Coarseness, Height / Coarseness);
        var small = Moods.Select(mood => Paint(mood.Face, Coarseness, 0, 0, width, height)).ToArray();
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (var i = 0; i < width * height; i++)
        {
            if (Array.TrueForAll(small, picture => picture.Pixels.AsSpan(i * 4, 4).SequenceEqual(small[0].Pixels.AsSpan(i * 4, 4))))
            {
                continue;
            }

            (left, right) = (Math.Min(left, i % width), Math.Max(right, i % width));
            (top, bottom) = (Math.Min(top, i / width), Math.Max(bottom, i / width));
        }
        return ((left - 1) * Coarseness, (top - 1) * Coarseness, (right - left + 3) * Coarseness, (bottom - top + 3) * Coarseness);
    }

    private Picture Paint(Face face, int coarseness, int left, int top, int width, int height)
    {
        // Looked at from the front instead of from above, so the head needn't look up.
        var pose = new Pose { Nod = 6, HeadTilt = 3, Arms = 12, ArmsOut = ArmsOut, Flap = Flap, Face = face };
        var clay = new Clay();
        clay.In(Figure.Place(pose, -0.45f), () => figure.Shape(clay, pose));
        var view = new View(Zoom / coarseness, 5) { Outline = 4.5f / coarseness, Lamp = Lamp };
        var floor = (int)(view.Project(new Vector3(0, Bottom, 0)).Y * view.PixelsPerUnit);
        return Painter.Paint(clay, view, left - Width / coarseness / 2, top - Height / coarseness - floor, width, height);
    }
}
