using GeneratedCommon.Common;
using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.Audio.Quarn;
using PvCommon.UI.Controls;
using TaskNavigation.Navigation;

namespace Pelvane.Gloamvale.Pages;

/// <content>What the scene offers to every view.</content>
public sealed partial class MainScene
{
    public DialogModelFactory DialogModelFactory => field ??= new(Game);

    public AssetManager AssetManager { get; } = new();

    public AudioPlayer AudioPlayer => field ??= new(new AudioEngineQuarn(Object) { ResourceProvider = AssetManager.Sounds });

    private void AddServices()
    {
        this.SetDataBagValue(Object.AddComponent(new ScreenSetting()));
        this.SetDataBagValue<ISuspend>(this);
        this.SetDataBagValue(DialogModelFactory);
        this.SetDataBagValue<ILoading>(LoadingIndicator);
        this.SetDataBagValue<IPageNavigationTokenGetter>(this);
        this.SetDataBagValue<IPageDialogGroupGetter>(this);
        this.SetDataBagValue("KinemoraCameraView", new QuarnObject("KinemoraCameraView").Transform);

        var dialogs = CreateDialogGroup(CancellationToken.None);
        Disposables.Add(AssetManager);
        var dramas = new DramaManager(Game, AssetManager, AudioPlayer, _gamePadController, _upperPanel);
        this.SetDataBagValue(new CloudStorage(new DefaultCloudStorage(RootStorage)));
        this.SetDataBagValue(AudioPlayer);
        this.SetDataBagValue(AssetManager);
        this.SetDataBagValue(new AdManager());
        this.SetDataBagValue(dramas);
        this.SetDataBagValue(new HelpManager(dramas, dialogs, () => Game.Masters, Game.ReadDramaModel, Game.ReadTipsModel, this));
        this.SetDataBagValue(LocalizationManager);
        AddPlatformServices();
    }

    private void AddPlatformServices()
    {
        this.SetDataBagValue(_toast);
        this.SetDataBagValue(new ClipboardController());
        this.SetDataBagValue(new ReplayController());
        this.SetDataBagValue(new ReviewManager(Addresses.StorePage));

        var toasts = Object.AddComponent(new ToastNotification(_toast, Game.TimeService.Clock));
        var notifications = new LocalNotificationController(toasts, Game.OptionModel, Game.ExpeditionModel, this);
        notifications.AddTo(Disposables);
        this.SetDataBagValue(notifications);

        var social = new SocialController(Game.OptionModel, new LocalGameServices(RootStorage, Game, this), this);
        this.SetDataBagValue(social);
        FireAndForget(SignInAsync(social));
    }

    /// <summary>The best runs are reported at every start, in case a report was lost or they came with a backup.</summary>
    private async Task SignInAsync(SocialController social)
    {
        await social.SignIn(isForce: false);
        social.ReportDungeonResult(Game.DungeonModel.BestAdventureResult);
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
}
