using System.Text.RegularExpressions;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Contact;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Folk;
using Gloamvale.Content.Pictures.Heroes;
using Gloamvale.Content.Pictures.Interface;
using Gloamvale.Content.Pictures.Minimap;
using Gloamvale.Content.Pictures.Monsters;
using Gloamvale.Content.Pictures.Portraits;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Signs;
using Gloamvale.Content.Pictures.Things;
using Gloamvale.Content.Pictures.Tiles;

namespace Gloamvale.Content.Pictures;

/// <summary>Draws everything that the game shows.</summary>
internal static class PictureBuild
{
    public static readonly Figure[] Figures =
    [
        new Hero(), new Pebble(), new Tansy(), new Doodle(),
        new Slime(), new Bat(), new Goblin(), new Skeleton(), new Toadstool(), new Beetle(), new Snapper(), new Mimic(),
        new BabyDragon(), new MetalSlime(), new Hound(), new Golem(), new Bomber(), new Ghost(), new Healer(), new TouchMeNot(),
        new ShadeArcher(), new Raccoon(), new SlimeKing(), new SlimeDowager(), new Pixie(), new Moth(), new Crab(), new Owl(), new Snail(), new Frog(), new Hedgehog(),
        new Wick(), new Almanac(), new Scarecrow(), new Mole(), new LarderCube(), new FrostSquire(), new HollowArmour(), new Cactus(), new RibbonSnake(),
        new SulkingCloud(), new KettleImp(), new Weaver(), new LookingGlass(), new PilferCat(), new CinderBlob(), new BoneCaller(),
        new Statue(), new GloamLord(), new GloamDragon(),
        new NightWatch(), new QuicksilverKing(), new StairLight(), new Bomber("enemy_34", "#4E6FD0", isFestive: true), new Pillowcase(), new LostBear(),
        Fairy.Red, Fairy.Blue, Fairy.Queen, new Witch(), new Cat(),
    ];

    public static readonly TileSet[] TileSets =
        [new StoneVault(), new FrostCavern(), new MoonTemple(), new ThroneKeep(), new RootHall(), new EmberHalls(), new SunkenCity()];

    /// <summary>All files of pictures, each with a stamp of the code that draws it.</summary>
    public static IEnumerable<Product> Products()
    {
        var tools = CodeOf("Rendering", "Sheets");
        var things = tools + CodeOf("Things");
        var signs = tools + CodeOf("Signs");
        var people = things + CodeOf("Figures", "Folk");
        return
        [
            .. Figures.SelectMany(figure => FigureSheet.Products(figure, tools + CodeOf("Figures"))),
            .. Sparks.Products(tools), .. MapObjects.Products(things), .. Effects.Effects.Products(things + CodeOf("Effects", "Signs")),
            .. TileSets.SelectMany(set => TileSheet.Products(set, tools + CodeOf("Tiles"))),
            .. Equipment.Products(things), .. ItemIcons.Products(things), .. Prizes.Products(things), .. MinimapSheet.Products(tools),
            .. Highlights.Products(signs + CodeOf("Interface")), .. MenuIcons.Products(people + CodeOf("Interface")), .. GamepadIcons.Products(signs + CodeOf("Interface")),
            .. Places.Places.Products(people + signs + CodeOf("Places")), .. Places.Journeys.Products(things + CodeOf("Places")),
            .. PopUps.Products(signs), .. PlainSprites.Products(things + signs),
            .. Cast.Products(people + CodeOf("Portraits", "Heroes", "Monsters")), .. Heads.Products(people + CodeOf("Portraits", "Heroes", "Monsters"), Figures),
        ];
    }

    /// <param name="options">"--only" and a pattern draws just the assets whose names match; "--contact" puts all on sheets afterwards.</param>
    public static int Run(string[] options)
    {
        var only = options is ["--only", var pattern, ..] ? new Regex(pattern) : null;
        foreach (var folder in Products().GroupBy(product => product.Asset[..product.Asset.IndexOf('/')]))
        {
            ProductBuild.Run(folder.Key, [.. folder], product => only?.IsMatch(product.Asset) ?? true);
        }

        if (options.Contains("--contact"))
        {
            ContactBuild.Run(Figures, TileSets);
        }

        return 0;
    }

    private static string CodeOf(params ReadOnlySpan<string> folders)
    {
        var code = "";
        foreach (var folder in folders)
        {
            code += Fingerprint.OfCode(Folders.Code("Pictures/" + folder));
        }

        return code;
    }
}
