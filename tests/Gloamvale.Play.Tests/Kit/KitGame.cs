using GeneratedCommon;
using GeneratedCommon.Serialization.Binary;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>The real tables and pictures in one language, and somebody who has got far enough to fill every window.</summary>
public sealed class KitGame : IDisposable
{
    private static readonly ItemCategoryType[] Packed =
    [
        ItemCategoryType.Weapon, ItemCategoryType.Shield, ItemCategoryType.Arrow, ItemCategoryType.Accessory,
        ItemCategoryType.Food, ItemCategoryType.Potion, ItemCategoryType.Magic, ItemCategoryType.Wand,
    ];

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("kit");
    private readonly LocalizationManager _localization;

    public KitGame(LanguageCode language)
    {
        RealContent.Load();
        var storage = new LocalFolderStorage(_folder.FullName);
        Model = new GameModel(storage, storage.OpenFolder("Cache"), MessagePackSerializerFactory.Instance, new());
        Model.OptionModel.LanguageCode = language;
        _localization = new LocalizationManager(Model, null, "Binary/Release", MessagePackSerializerFactory.Instance);
        Run(() => _localization.LoadMastersAsync(language, CancellationToken.None));
        Dialogs = new DialogModelFactory(Model);
        Player = CreatePlayer();
        Enemy = EnemyFactory.Create(Model.Masters.Enemys.First(), new Loc(1, 1), Model.Masters.DungeonSettingMaster);
        Results = [.. Enumerable.Range(0, 12).Select(CreateResult)];
        foreach (var result in Results)
        {
            Model.DungeonModel.RankingStorage.Add(result);
        }
    }

    /// <summary>The window that is open at first.</summary>
    public string? FirstWindow { get; init; }

    public GameModel Model { get; }

    public DialogModelFactory Dialogs { get; }

    public Player Player { get; }

    /// <summary>Most monsters and things are known, and some monsters tamed.</summary>
    public DungeonAchievementRecorder Deeds
    {
        get
        {
            var deeds = new DungeonAchievementRecorder(Model.GalleryModel);
            foreach (var enemy in Model.Masters.Enemys.Where(static enemy => enemy.Id % 4 != 0))
            {
                deeds.IncreaseKilledCount(enemy.Id);
                if (enemy.Id % 3 == 0)
                {
                    deeds.SetTamed(enemy.Id);
                    deeds.IncreaseCrystalCroppedCount(enemy.Id);
                }
            }

            foreach (var item in Model.Masters.Items.Where(static item => item.Id % 5 != 0))
            {
                deeds.AcquiredItem(item.Id);
            }

            return deeds;
        }
    }

    public Enemy Enemy { get; }

    /// <summary>What the player carries, as it is at home.</summary>
    public Item[] Salvaged => [.. Player.Items.Select(item => item.ToItem().With(Model.Masters))];

    /// <summary>Finished runs; every second one was won.</summary>
    public AdventureResult[] Results { get; }

    /// <summary>The language is the whole process's, and would stay for the next test.</summary>
    public void Dispose()
    {
        _localization.Dispose();
        Model.GameStorage.CatchUp();
        _folder.Delete(recursive: true);
    }

    /// <summary>Off the main thread, whose context only goes on with the next frame.</summary>
    private static void Run(Func<Task> load) => Task.Run(load).GetAwaiter().GetResult();

    private Player CreatePlayer()
    {
        Config.ViewSetting(1, Screen.ReferenceSize);
        Global.KinemoraView = new QuarnObject("Characters") { ActiveSelf = false }.Transform;
        var player = PlayerFactory.Create(1, Model.Masters.Characters.First(), new Loc(1, 1), new MasterGetter(Model.Masters), 5, false, null);
        var items = Packed.SelectMany(type => Model.Masters.Items.Where(item => item.Type == type).Take(2))
            .Select((master, i) => new DungeonItem(i + 1, master, i % 3 + 1, i == 2 ? new BonusAbility(1, new Ability(AbilityType.DragonProtector, 150)) : null))
            .ToArray();
        var crystals = Model.Masters.Items.Where(static item => item.Type == ItemCategoryType.Crystal)
            .OrderByDescending(static item => item.Description.Length).Take(3).Select(static (master, i) => new DungeonItem(i + 100, master, 0, null));
        player.InitItems([.. items, .. crystals]);
        player.EquipWeapon(items[0]);
        player.EquipShield(items[2]);
        player.EquipArrow(items[4]);

        // A cursed sword, and things that nobody has identified.
        items[1].SetCurse();
        var aliases = new AliasMaker(Model.Masters.Items, Model.Masters.Aliass.First(), new XorshiftRandom(1));
        foreach (var item in items.Where(static item => item.Id % 2 == 0 && (item.IsPotion || item.IsWand || item.IsAccessory)))
        {
            item.SetUnidentified(ItemIdentificationState.Unidentified, aliases);
        }

        return player;
    }

    private AdventureResult CreateResult(int number)
    {
        var dungeon = Model.Masters.Dungeons.First(static dungeon => dungeon.DungeonType == DungeonType.Normal);
        var isWon = number % 2 == 0;
        var text = isWon
            ? string.Format(null, TermDefinition.AdventureResultDetailDialog.ClearDungeonFormat, dungeon.DungeonName)
            : string.Format(null, TermDefinition.AdventureResultDetailDialog.EnemyDefeatPlayerFormat, dungeon.DungeonName, 7, Model.Masters.Enemys.First().Name);
        var item = Model.Masters.Items.First(static item => item.Type == ItemCategoryType.Weapon);
        var result = new AdventureResult
        {
            DungeonMasterId = dungeon.Id,
            CharacterMasterId = Model.Masters.Characters.First().Id,
            ResultType = isWon ? DungeonResultType.GameClear : DungeonResultType.GameOver,
            ResultContent = text,
            Level = 18,
            Exp = 4210,
            MaxHp = 86,
            Power = 8,
            MaxPower = 10,
            Gold = 3480,
            Weapon = new RewardItem(item.Id, 3),
            ElapsedTurns = 2914,
            ElapsedSeconds = 2537 + number * 60,
            LapRecordsSeconds = [.. Enumerable.Range(0, 19).Select(static floor => 95 + floor * 7)],
            Score = 12480 - number * 700,
            Date = DateTimeOffset.Now.AddHours(-number * number),
            Sealed = SealType.Potion | SealType.Food,
        };
        result.SetRepository(Model.Masters);
        return result;
    }
}
