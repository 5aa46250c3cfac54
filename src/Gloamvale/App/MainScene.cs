using System.Reactive.Linq;
using GeneratedCommon.Common;
using GeneratedCommon.Serialization.Binary;
using InGame;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Audio;
using PvCommon.Input.Quarn;
using PvCommon.Storage;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigatables.Dialogs;
using TaskNavigation.Navigation;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The root of the game: it owns what lives as long as the program, and offers it to every view.</summary>
public sealed partial class MainScene : CachedPageMainSceneBase, IPageNavigationTokenGetter
{
    private const string MastersPath = "Binary/Release";
    private const string CacheFolderName = "Cache";

    private readonly GameModel _game;
    private LocalizationManager _localizationManager = null!;
    private GamePadController _gamePadController = null!;
    private DialogManager _dialogManager = null!;

    public MainScene()
    {
        var storage = new LocalFolderStorage(Platform.PersistentFolder);
        _game = new GameModel(
            storage, storage.OpenFolder(CacheFolderName), MessagePackSerializerFactory.Instance, new SaveCipherSettings());
    }

    /// <summary>The run that the player asked for on the command line, if any.</summary>
    public int? Seed { get; init; }

    public CancellationToken GetPageNavigationToken() => GroupNavigator.CurrentPage is PageViewBase page ? page.NavigationToken : default;

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        _gamePadController = Object.AddComponent(new GamePadController());
        var escape = new KeyHandler(Key.Escape, static () => true);
        FireAndForget(TaskHelper.Run(escape));
        _gamePadController.Initialize(_game.OptionModel);
        _dialogManager = new DialogManager(escape.KeyUp.Merge(_gamePadController.Canceled));
        _localizationManager = new LocalizationManager(_game, CreateDialogGroup(order: 10), MastersPath, MessagePackSerializerFactory.Instance);
        _localizationManager.AddTo(Disposables);
        _localizationManager.Initialize();
    }

    protected override async Task StartAsync(CancellationToken ct)
    {
        await _localizationManager.LoadMastersAsync(_localizationManager.LanguageCode, ct);
        await base.StartAsync(ct);
    }

    protected override Task InitializeNavigator(PageGroupNavigator navigator)
    {
        AddServices();
        FollowOptions(_game.OptionModel);

        // There is no title and no home yet: one run follows the other.
        navigator.Add(
            Runs(PageGroupNames.DungeonKey, CreateNextRun),
            Runs(PageGroupNames.HomeKey, CreateNextRun),
            Runs(PageGroupNames.StartupTitleKey, LeaveOrCreateNextRun));
        return Task.CompletedTask;

        static PageGroupItem Runs(string key, Func<DungeonGroupModel> create) =>
            PageGroupItem.Item(key, create, static model => new DungeonNavigator(model)).WithoutHistory();
    }

    /// <summary>Nothing that the player has done is lost when the window closes.</summary>
    protected override void OnPause(bool isPaused)
    {
        if (isPaused)
        {
            _game.SaveSyncResult();
        }
    }

    private DialogGroup CreateDialogGroup(int order) => _dialogManager.Create(_dialogPanel, _dialogPanel, CancellationToken.None, order);

    private void AddServices()
    {
        var assets = new AssetManager();
        var audio = new AudioPlayer(new AudioEngineQuarn(Object) { ResourceProvider = assets.Sounds });
        var dialogs = CreateDialogGroup(order: 1);
        var dramas = new DramaManager(_game, assets, audio, _gamePadController, _dramaPanel);
        this.SetDataBagValue(Object.AddComponent(new ScreenSetting()));
        this.SetDataBagValue(new DialogModelFactory(_game));
        this.SetDataBagValue<IPageNavigationTokenGetter>(this);
        this.SetDataBagValue("KinemoraCameraView", new QuarnObject("KinemoraCameraView").Transform);
        this.SetDataBagValue(audio);
        this.SetDataBagValue(assets);
        this.SetDataBagValue(new AdManager());
        this.SetDataBagValue(_gamePadController);
        this.SetDataBagValue(dialogs);
        this.SetDataBagValue(dramas);
        this.SetDataBagValue(new HelpManager(dramas, dialogs, () => _game.Masters, _game.ReadDramaModel, _game.ReadTipsModel));
        this.SetDataBagValue(_localizationManager);
    }

    private void FollowOptions(OptionModel options)
    {
        options.VolumeChanged.Subscribe(_ => SetVolumes()).AddTo(Disposables);
        options.SwapButtonsChanged.Subscribe(GamePad.SwapButtons).AddTo(Disposables);
        SetVolumes();

        // The volume of the voices, of which there are none, also says whether the dungeon plays faster.
        Config.FastMode = options.VoiceVolume > 0;

        void SetVolumes()
        {
            AudioCategories.Bgm.Volume = options.BgmVolume;
            AudioCategories.SoundEffect.Volume = options.SeVolume;
            AudioCategories.Voice.Volume = options.VoiceVolume;
        }
    }

    /// <summary>Whoever has suspended the run takes a break. The next start of the game goes on with it.</summary>
    private DungeonGroupModel LeaveOrCreateNextRun()
    {
        if (_game.DungeonModel.DungeonInterruptionStorage.Exists())
        {
            World.Current.Quit();
        }

        return CreateNextRun();
    }

    /// <summary>The tutorial first, then the next dungeon that the player has not finished.</summary>
    private DungeonGroupModel CreateNextRun()
    {
        var model = new DungeonGroupModel(_game) { Seed = Seed };
        if (!_game.DungeonModel.IsTutorialCleared)
        {
            return model.CreateModelForTutorial();
        }

        var open = _game.DungeonModel.DungeonItems.Where(dungeon => !dungeon.IsTutorial && _game.DungeonModel.IsUnlocked(dungeon.Id)).ToArray();
        var next = open.FirstOrDefault(dungeon => _game.DungeonModel.GetAchievedCount(dungeon.Id) == 0) ?? open[^1];
        var character = _game.Masters.DungeonSettingMaster.TutorialCharacterMasterId;
        if (next.CanBringItem && !_game.DungeonModel.DungeonInterruptionStorage.Exists() && !_game.DungeonModel.DungeonResultStorage.Exists())
        {
            PackBag(character);
        }

        return new DungeonGroupModel(_game, next.Id, character, 1, next.InitialLevel ?? 1) { Seed = Seed };
    }

    /// <summary>Nobody packs at home yet: whatever lies there and fits comes along, and the best of it is worn.</summary>
    private void PackBag(int characterMasterId)
    {
        var items = _game.ItemModel;
        var room = _game.CharacterModel.GetBaggageCapacity(characterMasterId) - items.BaggageItems.Items.Count();
        items.MoveToBaggage(characterMasterId, [.. items.StorehouseItems.Items.Take(Math.Max(room, 0)).Select(static item => item.Id)]);
        if (items.EquippedWeapon is null && items.BaggageItems.Items.Where(static item => item.Offense is not null).MaxBy(static item => item.Offense) is { } weapon)
        {
            items.Equip(weapon);
        }

        if (items.EquippedShield is null && items.BaggageItems.Items.Where(static item => item.Defense is not null).MaxBy(static item => item.Defense) is { } shield)
        {
            items.Equip(shield);
        }
    }
}
