using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Contact;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Folk;
using Gloamvale.Content.Pictures.Minimap;
using Gloamvale.Content.Pictures.Monsters;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Things;
using Gloamvale.Content.Pictures.Tiles;

namespace Gloamvale.Content.Pictures;

/// <summary>Draws everything that the game shows.</summary>
internal static class PictureBuild
{
    private static readonly string Tools = Fingerprint.OfCode(Folders.Code("Pictures/Marching")) + Fingerprint.OfCode(Folders.Code("Pictures/Sheets"));

    private static readonly Figure[] Figures =
    [
        new Hero(), new Slime(), new Bat(), new Goblin(), new Skeleton(), new Toadstool(), new Beetle(), new Snapper(), new Mimic(),
        new BabyDragon(), new MetalSlime(), new Hound(), new Golem(), new Bomber(), new Ghost(), new Healer(),
        new Fairy("npc_00", "#F2545B", "#FFC857"), new Fairy("npc_01", "#4A9BEA", "#BFE8FF"), new Fairy("npc_02", "#B070E8", "#FFE9B0", isQueen: true), new Witch(), new Cat(),
    ];
    private static readonly TileSet[] TileSets = [new StoneVault()];

    public static int Run(string[] options)
    {
        ProductBuild.Run("kinemora", [.. Figures.SelectMany(Products), .. Sparks.Products(Tools), .. MapObjects.Products(Tools), .. Effects.Effects.Products(Tools)]);
        ProductBuild.Run("images", [.. TileSets.SelectMany(Products), .. Equipment.Products(Tools), .. MinimapSheet.Products(Tools)]);
        if (options is ["--contact", ..])
            ShowAll();
        return 0;
    }

    private static void ShowAll()
    {
        using var contact = new ContactSheet();
        var folder = Path.Combine(Folders.Root, "artifacts", "contact");
        foreach (var figure in Figures)
            contact.Save(AssetOf(figure.Name), Path.Combine(folder, figure.Name + ".png"));
        foreach (var group in (ReadOnlySpan<string>)["mapobj", "effect_specials", "effect_status"])
            foreach (var file in Directory.EnumerateFiles(Path.Combine(Folders.Products, "kinemora", group, "prefab"), "*.kinemora"))
                contact.Save($"kinemora/{group}/prefab/{Path.GetFileNameWithoutExtension(file)}", Path.Combine(folder, group, Path.GetFileNameWithoutExtension(file) + ".png"));
        contact.Save(AssetOf("player_00"), Path.Combine(folder, "player_00_equipped.png"), root =>
        {
            root.SetTexture(GearCells.ArrowSlot, contact.Load("images/kinemora/equipment/arrow_01"));
            root.SetTexture(GearCells.HeadgearSlot, contact.Load("images/kinemora/equipment/headgear_04"));
            root.SetTexture(GearCells.ShieldSlot, contact.Load("images/kinemora/equipment/shield_04"));
            root.SetTexture(GearCells.WeaponSlot, contact.Load("images/kinemora/equipment/sword_03"));
        });
        var scene = new FloorScene(contact);
        foreach (var tileSet in TileSets)
            scene.Save(tileSet.Number, Path.Combine(folder, $"floor_{tileSet.Number:D2}.png"),
            [
                (AssetOf("player_00"), "walk_0", 4, 3), (AssetOf("player_00"), "walk_7", 7, 5), (AssetOf("player_00"), "walk_4", 13, 9),
                (AssetOf("player_00"), "walk_2", 5, 12), (AssetOf("player_00"), "walk_0", 9, 12), (AssetOf("player_00"), "walk_6", 3, 9),
            ]);
    }

    private static string AssetOf(string name) => $"kinemora/{name}/prefab/{name}_{name}";

    private static IEnumerable<Product> Products(Figure figure) =>
        PictureProducts.Animated(AssetOf(figure.Name), $"kinemora/{figure.Name}/{figure.Name}",
            Fingerprint.Of(Tools, Fingerprint.OfCode(Folders.Code("Pictures/Figures")), File.ReadAllText(figure.Source)),
            texture => FigureSheet.Draw(figure, texture));

    private static IEnumerable<Product> Products(TileSet set)
    {
        var asset = $"images/floor/mapchipset_{set.Number:D2}";
        var fingerprint = Fingerprint.Of(Tools, Fingerprint.OfCode(Folders.Code("Pictures/Tiles")), File.ReadAllText(set.Source));
        var tiles = PictureProducts.Sheet(asset, fingerprint, () => TileSheet.Draw(set));
        return set.HasTorchClip
            ? tiles.Concat(PictureProducts.Animated(asset + "_torch", asset + "_torch", fingerprint, texture => TileSheet.DrawTorch(set, texture)))
            : tiles;
    }
}
