/*
 * Paints a sample dungeon with one tile set and puts figures on it. Save cuts the tile sheet,
 * turns the fixed Map into a model through Plan, and then paints in layers: ground tiles,
 * dressing, and last the figures with their shadows. Textures and drawing come from the
 * ContactSheet given to the constructor, which must stay open during Save. The folder of the
 * target file must exist already.
 */
using System.Numerics;
using Gloamvale.Content.Building;
using InGame;
using PvCommon.Randoms;
using Quarn;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Contact;

/// <summary>A piece of dungeon with rooms, passages, water and those who live there.</summary>
internal sealed class FloorScene(ContactSheet contact)
{
    /// <summary>
    /// Side of a floor cell in pixels; the map of 16 by 16 cells gives a picture of 1440 by 1440.
    /// </summary>
    private const int Cell = 90;

    // As in the dungeon, no wall is thinner than two cells: there are no tiles for it.
    private static readonly string[] Map =
    [
        "################",
        "################",
        "##......########",
        "##.......####.##",
        "##..~~~..####.##",
        "##..~~~~......##",
        "##..~~~~.####.##",
        "##....~..####.##",
        "##..~....##.....",
        "##.......##.....",
        "####.######..###",
        "####.######..###",
        "####.....##..###",
        "########.##.####",
        "########....####",
        "################",
    ];

    /// <summary>
    /// Row first, then column. The cell has to be open floor in Map.
    /// </summary>
    private static readonly Loc Stairs = new(5, 10);

    public void Save(int tileSet, string place, IReadOnlyList<(string Asset, string Clip, int Column, int Row)> figures)
    {
        var asset = $"images/floor/mapchipset_{tileSet:D2}";
        var texture = contact.Load(asset);
        using var file = File.OpenRead(Path.Combine(Folders.Products, asset + ".sprites"));
        var tiles = SpriteSheet.Read(file).Cut(texture);
        var map = new MapModel(Plan(), tileSet, FloorType.Normal);
        var chips = new MapChipPlan(map);
        using var bitmap = new SKBitmap(Map[0].Length * Cell, Map.Length * Cell);
        using var canvas = new SKCanvas(bitmap);
        for (var row = 0; row < Map.Length; row++)
        {
            for (var column = 0; column < Map[0].Length; column++)
            {
                var loc = new Loc(row, column);
                // The staircase replaces whatever tile the plan chose for that cell.
                var tile = loc == Stairs ? MapChipNo.Downstairs : chips[loc];
                contact.Draw(canvas, tiles[tile], new Vector2(column * Cell, row * Cell), Cell);
            }
        }

        foreach (var (loc, chip) in MapDressing.Plan(map))
        {
            contact.Draw(canvas, tiles[chip], new Vector2(loc.Col * Cell, loc.Row * Cell), Cell);
        }

        // Upper rows are painted first, so a figure further down covers the one behind it. Each
        // shadow goes on just before its own figure. Column 4, row 3 puts the origin at x 405, y
        // 292.5.
        foreach (var (name, clip, column, row) in figures.OrderBy(figure => figure.Row))
        {
            var position = new Vector2((column + 0.5f) * Cell, (row + 0.25f) * Cell);
            contact.Draw(canvas, "kinemora/mapobj/prefab/mapobj_char_shadow", null, position);
            contact.Draw(canvas, name, clip, position);
        }

        using var output = File.Create(place);
        bitmap.Encode(output, SKEncodedImageFormat.Png, 100);
    }

    private static MapData Plan()
    {
        // The first line of Map sets the width: a shorter line would throw, and a longer one would
        // lose its end.
        var cells = new char[Map.Length, Map[0].Length];
        for (var row = 0; row < Map.Length; row++)
        {
            for (var column = 0; column < Map[0].Length; column++)
            {
                cells[row, column] = Map[row][column];
            }
        }

        // The seed is constant, so the random numbers repeat from run to run.
        return MapBuilder.BuildFixed(cells, Stairs, new XorshiftRandom(4u));
    }
}
