/*
 * Draws PNG sheets from finished products: one for each figure, one for each prefab in three
 * groups, a hero with gear, hat sheets, and a sample floor for each tile set. One ContactSheet
 * serves the whole run, so an image needed by several sheets is loaded once, and FloorScene draws
 * through it too. The products must already be on disk, because sprites and images are read back
 * from there.
 */
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Heroes;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Things;
using Gloamvale.Content.Pictures.Tiles;

namespace Gloamvale.Content.Pictures.Contact;

/// <summary>Puts all sprites and floors onto sheets below artifacts/contact, to be looked at.</summary>
internal static class ContactBuild
{
    private static readonly string Folder = Path.Combine(Folders.Root, "artifacts", "contact");

    /// <summary>Who stands where on the sample floor.</summary>
    private static readonly (string Name, string Clip, int Column, int Row)[] Company =
    [
        ("player_00", "walk_0", 4, 3), ("npc_01", "walk_0", 5, 2), ("enemy_00", "walk_1", 6, 3), ("enemy_04", "walk_7", 7, 5), ("enemy_13", "walk_0", 12, 9), ("enemy_05", "walk_2", 5, 12),
        ("enemy_09", "attack_0", 11, 11), ("enemy_12", "walk_6", 3, 9), ("enemy_06", "walk_0", 6, 9), ("enemy_10", "walk_1", 14, 8), ("enemy_03", "walk_0", 13, 4), ("enemy_01", "walk_0", 7, 8),
    ];

    public static void Run(Figure[] figures, TileSet[] tileSets)
    {
        using var contact = new ContactSheet();
        foreach (var figure in figures)
        {
            contact.Save(figure.Asset, Path.Combine(Folder, figure.Name + ".png"), size: figure.PixelsPerCell < 120 ? 0.45f : 1);
        }

        // Each group keeps its own subfolder, so equal names in two groups do not overwrite each
        // other. The asset name leaves out the extension because ContactSheet adds it when it
        // opens the file.
        foreach (var group in (ReadOnlySpan<string>)["mapobj", "effect_specials", "effect_status"])
        {
            foreach (var file in Directory.EnumerateFiles(Path.Combine(Folders.Products, "kinemora", group, "prefab"), "*.kinemora"))
            {
                var name = Path.GetFileNameWithoutExtension(file);
                contact.Save($"kinemora/{group}/prefab/{name}", Path.Combine(Folder, group, name + ".png"));
            }
        }

        contact.Save(new Hero().Asset, Path.Combine(Folder, "player_00_equipped.png"), root =>
        {
            // The replacement textures have to come from this sheet's Load, which also makes the
            // shader that drawing looks up by texture.
            root.SetTexture(GearCells.ArrowSlot, contact.Load("images/kinemora/equipment/arrow_01"));
            root.SetTexture(GearCells.HeadgearSlot, contact.Load("images/kinemora/equipment/headgear_04"));
            root.SetTexture(GearCells.ShieldSlot, contact.Load("images/kinemora/equipment/shield_04"));
            root.SetTexture(GearCells.WeaponSlot, contact.Load("images/kinemora/equipment/sword_03"));
        });
        foreach (var hero in figures.Where(figure => figure is Hero or Companion))
        {
            contact.SaveWithHats(hero.Asset, Path.Combine(Folder, hero.Name + "_hats.png"), [.. Hats.All.Keys.Order()]);
        }

        // Floors come last because FloorScene.Save does not create the folder it writes to; the
        // sheets saved above have created it by then.
        var scene = new FloorScene(contact);
        foreach (var set in tileSets)
        {
            scene.Save(set.Number, Path.Combine(Folder, $"floor_{set.Number:D2}.png"), [.. Company.Select(one => (Figure.AssetOf(one.Name), one.Clip, one.Column, one.Row))]);
        }
    }
}
