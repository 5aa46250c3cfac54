/*
 * Runs a single story scene as a whole program. Start launches PlayAndQuitAsync, which awaits the
 * subclass's PlayDramaAsync; that finds the scene's data and hands it to Play, which creates the
 * view and returns its task. The program quits when that task ends.
 */
using System.Reactive.Disposables;
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.Audio.Quarn;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>Plays one story scene without the game around it, and then ends the program.</summary>
public abstract class DramaPlayerBase : TypedQuarnBehaviour
{
    private readonly AssetManager _assetManager = new();

    /// <summary>
    /// Created at first use, because the audio engine needs Object.
    /// </summary>
    private AudioPlayer AudioPlayer => field ??= CreateAudioPlayer();

    protected override void Start()
    {
        base.Start();
        PlayAndQuitAsync().FireAndForget();
    }

    /// <summary>Finds the scene and plays it.</summary>
    protected abstract Task PlayDramaAsync();

    protected Task Play(string? title, DramaLibretto libretto, GameSettingMasterDrama setting) =>
        AssetBundleAssetLoader.Load<Template>(BundlePath.GetDramaView()).Create(Object).GetComponent<IDramaView>()!
            .Play(title, libretto, setting, _assetManager.Dramas, AudioPlayer, gamePad: null, canSkip: false, CancellationToken.None);

    private async Task PlayAndQuitAsync()
    {
        try
        {
            await PlayDramaAsync();
        }
        finally
        {
            // Runs after a failure too, so a scene that can't be found doesn't leave an empty
            // window open.
            World.Current.Quit();
        }
    }

    private AudioPlayer CreateAudioPlayer()
    {
        var player = new AudioPlayer(new AudioEngineQuarn(Object) { ResourceProvider = _assetManager.Sounds });
        Disposables.Add(Disposable.Create(player.StopAll));
        return player;
    }
}
