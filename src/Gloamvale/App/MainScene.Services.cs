using GeneratedCommon.Common;
using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigation;

namespace Pelvane.Gloamvale.Pages;

/// <content>What the scene offers to every view.</content>
public sealed partial class MainScene
{
    private void AddServices()
    {
        this.SetDataBagValue(Object.AddComponent(new ScreenSetting()));
        this.SetDataBagValue<ISuspend>(this);
        this.SetDataBagValue(new DialogModelFactory(Game));
        this.SetDataBagValue<ILoading>(LoadingIndicator);
        this.SetDataBagValue<IPageNavigationTokenGetter>(this);
        this.SetDataBagValue<IPageDialogGroupGetter>(this);
        this.SetDataBagValue("KinemoraCameraView", new QuarnObject("KinemoraCameraView").Transform);

        var dialogs = CreateDialogGroup(CancellationToken.None);
        var assets = new AssetManager();
        var audio = new AudioPlayer(new AudioEngineQuarn(Object) { ResourceProvider = assets.Sounds });
        var dramas = new DramaManager(Game, assets, audio, _gamePadController, _upperPanel);
        this.SetDataBagValue(new CloudStorage(new DefaultCloudStorage(RootStorage)));
        this.SetDataBagValue(audio);
        this.SetDataBagValue(assets);
        this.SetDataBagValue(new AdManager());
        this.SetDataBagValue(dramas);
        this.SetDataBagValue(new HelpManager(dramas, dialogs, () => Game.Masters, Game.ReadDramaModel, Game.ReadTipsModel, this));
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
}
