using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Quarn;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>A picture for every item, and the simpler ones that lie on the floor.</summary>
internal static class ItemIcons
{
    private const int Size = 120;
    private static readonly View View = new(Size, 16) { Outline = 2.5f, Samples = 3 };

    // As large as a tile of 40 pixels, of which 100 make a unit, once the game has halved it.
    private const float FloorPixelsPerUnit = Size / 0.4f / 2;

    private static readonly Matrix4x4 Slanted = Matrix4x4.CreateTranslation(0, -0.26f, 0) * Matrix4x4.CreateScale(1.28f) * Clay.Turn(new Vector3(0, 0, -45));
    private static readonly Matrix4x4 Shieldlike = Matrix4x4.CreateScale(1.6f) * Clay.Turn(new Vector3(0, -18, 0));
    private static readonly Matrix4x4 Hatlike = Matrix4x4.CreateTranslation(0, -0.45f, 0) * Matrix4x4.CreateScale(0.92f) * Clay.Turn(new Vector3(8, -24, 0));

    /// <summary>In the order of the item categories, whose numbers start at 1.</summary>
    private static readonly (string Name, IEnumerable<(int Number, Action<Clay> Shape)> Items, Matrix4x4 Place)[] Categories =
    [
        ("sword", Numbered(Weapons.Swords), Slanted),
        ("shield", Numbered(Shields.All), Shieldlike),
        ("arrow", Numbered(Weapons.Arrows), Matrix4x4.CreateScale(1.55f) * Clay.Turn(new Vector3(0, 0, -45))),
        ("bread", Numbered(Wares.Foods), Matrix4x4.Identity),
        ("potion", Numbered(Wares.Potions), Matrix4x4.Identity),
        ("scroll", Numbered(Wares.Scrolls), Matrix4x4.Identity),
        ("rod", Numbered(Weapons.Wands), Slanted),
        ("gold", Numbered(Wares.Golds), Matrix4x4.Identity),
        ("ring", Numbered(Wares.Rings), Matrix4x4.CreateScale(1.15f)),
        ("crystal", Numbered(Wares.Crystals), Matrix4x4.Identity),
        ("ticket", Numbered(Wares.Tickets), Matrix4x4.Identity),
        ("headgear", Hats.All.Select(hat => (hat.Key, hat.Value)), Hatlike),
        ("meat", Numbered(Wares.Feeds), Matrix4x4.Identity),
        ("medal", Numbered(Wares.Medals), Matrix4x4.Identity),
    ];

    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. from category in Categories
           from item in category.Items
           from product in PictureProducts.Plain($"images/item/{category.Name}_{item.Number:D2}", fingerprint, () => DrawIcon(item.Shape, category.Place))
           select product,
        .. Traps.All.Keys.SelectMany(name => PictureProducts.Plain("images/trap/trap_" + name, fingerprint, () => Traps.Draw(name, name == "spike" ? 1 : 0.12f))),
        .. PictureProducts.Sheet("images/floor/itemset_00", fingerprint, DrawFloorSet),
    ];

    private static IEnumerable<(int Number, Action<Clay> Shape)> Numbered(Action<Clay>[] shapes) => shapes.Select((shape, i) => (i + 1, shape));

    /// <summary>Hats fill their picture, however small they are on a head. Among other things, a small one stays smaller.</summary>
    private static Picture DrawIcon(Action<Clay> shape, Matrix4x4 place)
    {
        var icon = Painter.PaintFitted(Model(shape, place), View, Size, place == Hatlike ? 3.5f : 1.25f);

        // The game shows shields at one and a half times the size of other things. Without a margin they would spill out of their boxes.
        return place == Shieldlike ? Sketch.Full(Size * 3 / 2, Size * 3 / 2, sketch => sketch.Draw(icon, 0, 0)) : icon;
    }

    private static Picture Draw(Action<Clay> shape, Matrix4x4 place) => Painter.Paint(Model(shape, place), View, -Size / 2, -Size / 2, Size, Size);

    private static Clay Model(Action<Clay> shape, Matrix4x4 place)
    {
        var clay = new Clay();
        clay.In(place, () => shape(clay));
        return clay;
    }

    private static (byte[] Sheet, SpriteSheet Cuts) DrawFloorSet()
    {
        // The first sword, shield and arrow are of wood, and would be taken for litter.
        var pictures = Categories
            .Select(category => Draw(category.Items.ElementAt(category.Name is "sword" or "shield" or "arrow" ? 1 : 0).Shape, category.Place * Matrix4x4.CreateScale(0.85f)))
            .ToList();
        var sheet = Sheets.Sheet.Pack(pictures);
        return (sheet.ToPng(), new SpriteSheet(FloorPixelsPerUnit,
            [.. sheet.Places.Select((place, i) => new SpriteArea($"itemset_00_{i + 1}", place.X, place.Y, Size, Size))]));
    }
}
