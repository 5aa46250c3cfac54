using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Quarn;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>Textures that a character's sprite takes over for what it holds and wears.</summary>
internal static class Equipment
{
    public static IEnumerable<Product> Products(string fingerprint)
    {
        return
        [
            .. Family("sword", Weapons.Swords, shape => Upright(GearCells.Weapon, shape)),
            .. Family("rod", Weapons.Wands, shape => Upright(GearCells.Weapon, shape)),
            .. Family("arrow", Weapons.Arrows, shape => Upright(GearCells.Arrow, shape)),
            .. Family("shield", Shields.All, shape => Views(GearCells.Shield, shape)),
            .. Hats.All.SelectMany(hat => One("headgear", hat.Key, () => Views(GearCells.Headgear, hat.Value))),
        ];

        IEnumerable<Product> Family(string name, Action<Clay>[] shapes, Func<Action<Clay>, Picture> draw) =>
            shapes.SelectMany((shape, i) => One(name, i + 1, () => draw(shape)));

        IEnumerable<Product> One(string name, int number, Func<Picture> draw) =>
            PictureProducts.Plain($"images/kinemora/equipment/{name}_{number:D2}", fingerprint, draw);
    }

    private static Picture Upright(KinemoraCell cell, Action<Clay> shape)
    {
        var clay = new Clay();
        // A quarter turn to the side shows a little of the thing's depth.
        clay.In(Matrix4x4.CreateRotationY(0.35f), () => shape(clay));
        return Painter.Paint(clay, FigureSheet.View with { Pitch = 0 }, -(int)cell.OriginX, -(int)cell.OriginY, cell.Width, cell.Height);
    }

    private static Picture Views(KinemoraCell[] cells, Action<Clay> shape)
    {
        var (width, height) = (cells.Max(cell => cell.X + cell.Width), cells.Max(cell => cell.Y + cell.Height));
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < cells.Length; i++)
        {
            var cell = cells[i];
            var clay = new Clay();
            clay.In(Matrix4x4.CreateRotationY(-i * MathF.PI / 4), () => shape(clay));
            var view = Painter.Paint(clay, FigureSheet.View, -(int)cell.OriginX, -(int)cell.OriginY, cell.Width, cell.Height);
            for (var row = 0; row < cell.Height; row++)
            {
                view.Pixels.AsSpan(row * cell.Width * 4, cell.Width * 4).CopyTo(pixels.AsSpan(((cell.Y + row) * width + cell.X) * 4));
            }
        }
        return new Picture(0, 0, width, height, pixels);
    }
}
