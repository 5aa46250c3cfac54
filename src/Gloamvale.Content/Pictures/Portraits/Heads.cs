/*
 * Paints square likenesses of figures: heads of the players as single sprites, and whole monsters
 * packed on one gallery sheet. Products picks the figures by the prefix of their names and passes
 * the drawing on as delegates. Both ways of drawing shape a figure in fresh clay and let Painter
 * fill a box of fixed size; they differ in how they place that box.
 */
using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Quarn;

namespace Gloamvale.Content.Pictures.Portraits;

/// <summary>Small likenesses for headings, the dungeon's display and the gallery.</summary>
internal static class Heads
{
    private const int Size = 160;
    private const float PixelsPerUnit = 200;

    /// <summary>
    /// Size / 0.82 pixels to the unit, so the square shows 0.82 cells from side to side.
    /// </summary>
    private static readonly View Close = new(Size / 0.82f, 12) { Outline = 3, Samples = 3, Lamp = Portrait.Lamp };

    private static readonly View Whole = new(Size / 1.3f, 24) { Outline = 2.6f, Samples = 3 };

    public static IEnumerable<Product> Products(string fingerprint, IEnumerable<Figure> figures)
    {
        var players = figures.Where(figure => figure.Name.StartsWith("player_"));
        var monsters = figures.Where(figure => figure.Name.StartsWith("enemy_")).ToList();
        return
        [
            .. from player in players
               from folder in (string[])["header", "menuicon"]
               from product in PictureProducts.Sprite($"images/character/{folder}/{NumberOf(player):D2}", fingerprint, PixelsPerUnit, () => DrawHead(player))
               select product,
            .. PictureProducts.Sheet("images/gallery/gallerythumbnailatlas", fingerprint, () => DrawGallery(monsters)),
        ];
    }

    /// <summary>
    /// Reads the digits after the first underscore, so "player_07" gives 7. Anything but a number
    /// there makes int.Parse throw.
    /// </summary>
    private static int NumberOf(Figure figure) => int.Parse(figure.Name[(figure.Name.IndexOf('_') + 1)..]);

    private static Picture DrawHead(Figure figure)
    {
        var pose = new Pose { Nod = 4, HeadTilt = 3, Face = Face.Smiling };
        return Draw(figure, pose, Close, 0.44f);
    }

    private static (byte[] Sheet, SpriteSheet Cuts) DrawGallery(List<Figure> monsters)
    {
        var pictures = new Picture[monsters.Count];
        // Each picture goes to the slot of its monster, so the order holds however the threads
        // run, and Places[i] below belongs to monsters[i].
        Parallel.For(0, pictures.Length, i => pictures[i] = DrawWhole(monsters[i]));
        var sheet = Sheet.Pack(pictures);
        return (sheet.ToPng(), new SpriteSheet(PixelsPerUnit,
            [.. monsters.Select((monster, i) => new SpriteArea($"{NumberOf(monster):D3}", sheet.Places[i].X, sheet.Places[i].Y, Size, Size))]));
    }

    private static Picture DrawWhole(Figure figure)
    {
        var pose = figure.Motions[0].Pose(3) with { Hop = 0 };
        var clay = new Clay();
        clay.In(Figure.Place(pose, -0.5f), () => figure.Shape(clay, pose));
        // The camera steps back for the large ones.
        var small = Painter.Paint(clay, Whole with { PixelsPerUnit = Whole.PixelsPerUnit / 4, Outline = 0 });
        // The small picture has a quarter of the scale, so four times its longer side is the full
        // size. At 50 pixels that makes 200, and the scale drops to 147.2 / 200 = 0.736; at 30 it
        // makes 120, which fits, and the scale stays.
        var view = Whole with { PixelsPerUnit = Whole.PixelsPerUnit * MathF.Min(1, Size * 0.92f / (4 * Math.Max(small.Width, small.Height))) };
        // Leads from pixels of the small picture to pixels of the final one: 4 at full scale,
        // 2.944 in the example of 0.736. The box is then centred on the middle found there.
        var share = view.PixelsPerUnit / Whole.PixelsPerUnit * 4;
        return Painter.Paint(clay, view, (int)((small.Left + small.Width / 2f) * share) - Size / 2, (int)((small.Top + small.Height / 2f) * share) - Size / 2, Size, Size);
    }

    private static Picture Draw(Figure figure, Pose pose, View view, float bottom)
    {
        var clay = new Clay();
        clay.In(Figure.Place(pose, -0.5f), () => figure.Shape(clay, pose));
        // Pixels from the origin up to the height "bottom". Rows count downwards, so a box that
        // starts at -Size - foot has its lower edge at just that height.
        var foot = (int)(view.Project(new Vector3(0, bottom, 0)).Y * view.PixelsPerUnit);
        return Painter.Paint(clay, view, -Size / 2, -Size - foot, Size, Size);
    }
}
