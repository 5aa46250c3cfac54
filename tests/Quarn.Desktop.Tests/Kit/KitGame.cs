/*
 * Sets up the game's model, tables and pictures for one language, together with a player who
 * carries items. The constructor does it all in order and blocks until each load is done: first
 * the pictures, then the model on a fresh storage folder, then the tables, from which the player
 * and the items are taken.
 */
using GeneratedCommon.Serialization.Binary;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Quarn.Desktop.Tests.Kit;

/// <summary>The real tables and pictures in one language, and somebody who has got far enough to fill every window.</summary>
public sealed class KitGame
{
    /// <summary>
    /// The bag is filled in this order, type by type.
    /// </summary>
    private static readonly ItemCategoryType[] Packed =
    [
        ItemCategoryType.Weapon, ItemCategoryType.Shield, ItemCategoryType.Arrow, ItemCategoryType.Accessory,
        ItemCategoryType.Food, ItemCategoryType.Potion, ItemCategoryType.Magic, ItemCategoryType.Wand,
    ];

    public KitGame(LanguageCode language)
    {
        AssetBundleAssetLoader.ReplacesMissingPictures = true;
        Run(() => AssetBundleAssetLoader.InitializeAsync(new AssetBundleManager(AppContext.BaseDirectory), "gloamvale"));
        // A new folder for each instance, so that no saved state carries over from one to the
        // next.
        var storage = new LocalFolderStorage(Directory.CreateTempSubdirectory("kit").FullName);
        Model = new GameModel(storage, storage.OpenFolder("Cache"), MessagePackSerializerFactory.Instance, new());
        Model.OptionModel.LanguageCode = language;
        var localization = new LocalizationManager(Model, null, "Binary/Release", MessagePackSerializerFactory.Instance);
        // Has to finish before CreatePlayer, which reads characters and items from the loaded
        // tables.
        Run(() => localization.LoadMastersAsync(language, CancellationToken.None));
        Dialogs = new DialogModelFactory(Model);
        Player = CreatePlayer();
    }

    public GameModel Model { get; }

    public DialogModelFactory Dialogs { get; }

    public Player Player { get; }

    /// <summary>Off the main thread, whose context only goes on with the next frame.</summary>
    private static void Run(Func<Task> load) => Task.Run(load).GetAwaiter().GetResult();

    private Player CreatePlayer()
    {
        Config.ViewSetting(1, Screen.ReferenceSize);
        Global.KinemoraView = new QuarnObject("Characters") { ActiveSelf = false }.Transform;
        var player = PlayerFactory.Create(1, Model.Masters.Characters.First(), new Loc(1, 1), new MasterGetter(Model.Masters), 5, false, null);
        // Takes up to two items of each type, so at most 16. Their first argument counts from 1
        // and their third goes round 1, 2, 3: the fourth item gets 4 and 1.
        var items = Packed.SelectMany(type => Model.Masters.Items.Where(item => item.Type == type).Take(2))
            .Select((master, i) => new DungeonItem(i + 1, master, i % 3 + 1, null))
            .ToArray();
        player.InitItems(items);
        return player;
    }
}
