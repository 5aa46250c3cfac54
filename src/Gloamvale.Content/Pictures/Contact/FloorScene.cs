using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Tiles;
using InGame;
using Quarn;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Contact;

/// <summary>A piece of dungeon with rooms, passages, water and those who live there.</summary>
internal sealed class FloorScene(ContactSheet contact)
{
    private const int Cell = 90;

    private static readonly string[] Map =
    [
        "################",
        "################",
        "##......########",
        "##.......####.##",
        "##..~~~..####.##",
        "##..~~~~..S...##",
        "##..~~~~.####.##",
        "##....~..####.##",
        "##..~....#......",
        "##.......#......",
        "####.#####...###",
        "####.##......###",
        "####.....##..###",
        "########.##.####",
        "########....####",
        "################",
    ];

    public void Save(int tileSet, string place, IReadOnlyList<(string Asset, string Clip, int Column, int Row)> figures)
    {
        var asset = $"images/floor/mapchipset_{tileSet:D2}";
        var texture = contact.Load(asset);
        using var file = File.OpenRead(Path.Combine(Folders.Products, asset + ".sprites"));
        var tiles = SpriteSheet.Read(file).Cut(texture);
        var random = new Random(4);
        using var bitmap = new SKBitmap(Map[0].Length * Cell, Map.Length * Cell);
        using var canvas = new SKCanvas(bitmap);
        for (var row = 0; row < Map.Length; row++)
        {
            for (var column = 0; column < Map[0].Length; column++)
            {
                var tile = TileAt(row, column, random);
                contact.Draw(canvas, tiles[tile], new Vector2(column * Cell, row * Cell), Cell);
            }
        }

        foreach (var (name, clip, column, row) in figures.OrderBy(figure => figure.Row))
        {
            var position = new Vector2((column + 0.5f) * Cell, (row + 0.25f) * Cell);
            contact.Draw(canvas, "kinemora/mapobj/prefab/mapobj_char_shadow", null, position);
            contact.Draw(canvas, name, clip, position);
        }
        using var output = File.Create(place);
        bitmap.Encode(output, SKEncodedImageFormat.Png, 100);
    }

    private static int TileAt(int row, int column, Random random)
    {
        var kind = Kind(row, column);
        if (kind == 'S')
        {
            return MapChipNo.Downstairs;
        }

        if (kind == '.')
        {
            return random.Next(10) < 3 ? 1 : 0;
        }

        var around = new Neighbors(Is(-1, 0), Is(0, 1), Is(1, 0), Is(0, -1), Is(-1, 1), Is(1, 1), Is(1, -1), Is(-1, -1));
        var tile = Find(kind == '#' ? TilePatterns.Walls : TilePatterns.Waters, around);
        if (kind == '#' && tile < 0)
        {
            return random.Next(10) switch { < 7 => 12, < 9 => 13, _ => 14 };
        }

        return tile == MapChipNo.FrontWall && random.Next(10) < 3 ? MapChipNo.TorchWall : tile;

        bool Is(int down, int right) => Kind(row + down, column + right) == kind;
    }

    private static char Kind(int row, int column) =>
        row < 0 || row >= Map.Length || column < 0 || column >= Map[0].Length ? '#' : Map[row][column];

    private static int Find(Dictionary<int, Neighbors> patterns, Neighbors around)
    {
        foreach (var (tile, neighbors) in patterns)
        {
            if (Normal(neighbors) == Normal(around))
            {
                return tile;
            }
        }

        return -1;
    }

    // A corner counts only between two sides of the same kind.
    private static Neighbors Normal(Neighbors cells) => cells with
    {
        NE = cells.NE && cells.N && cells.E,
        SE = cells.SE && cells.S && cells.E,
        SW = cells.SW && cells.S && cells.W,
        NW = cells.NW && cells.N && cells.W,
    };
}
