using GeneratedCommon.Common;
using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.Support.Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Plays story scenes over whatever is on the screen.</summary>
/// <param name="gameModel">Has the scenes.</param>
/// <param name="assetManager">Has their pictures and sounds.</param>
/// <param name="audioPlayer">Plays their music.</param>
/// <param name="gamePad">Turns their pages.</param>
/// <param name="parent">Carries their views.</param>
public sealed class DramaManager(
    GameModel gameModel, AssetManager assetManager, AudioPlayer audioPlayer, GamePadController? gamePad, QuarnObject parent)
{
    private readonly TaskLine _scenes = new();

    /// <summary>Whether a scene is on the screen.</summary>
    public bool IsPlaying => _scenes.IsBusy;

    /// <summary>The asset name of an actor's portrait, for a window that shows it outside a scene.</summary>
    public string GetActorPortraitPath(DramaActorDisplay actor) => $"{AssetManager.DramaImagePath}/{actor.GetPortraitPath(gameModel.Masters.DramaSettingMaster)}";

    /// <inheritdoc cref="DramaActorDisplayExtensions.GetFacialPath"/>
    public string? GetActorFacialPath(DramaActorDisplay actor) => actor.GetFacialPath(gameModel.Masters.DramaSettingMaster);

    /// <summary>
    /// Plays a scene in the version of a character, else in the one for all. A scene that fails is reported and ends: the player
    /// goes on. A scene waits for those that were asked for before it.
    /// </summary>
    /// <exception cref="ArgumentException">There is no such scene.</exception>
    public Task Play(DramaCategory category, int id, int? characterMasterId, CancellationToken ct)
    {
        var (drama, libretto) = Find(category, id, characterMasterId)
            ?? throw new ArgumentException($"Specified drama could not be found: category:{category} id:{id} characterMasterId:{characterMasterId}");
        return _scenes.RunAsync(() => ct.IsCancellationRequested ? Task.CompletedTask : PlayNowAsync(category, drama, libretto, ct));
    }

    private async Task PlayNowAsync(DramaCategory category, Drama drama, DramaLibretto libretto, CancellationToken ct)
    {
        var view = AssetBundleAssetLoader.Load<Template>(BundlePath.GetDramaView()).Create(parent);
        view.Transform.SiblingIndex = 0;

        // The frame around a selected control would be drawn in front of the scene.
        var events = parent.World.Events;
        var formerSelection = events.Selected;
        events.Selected = null;
        try
        {
            var canSkip = category is not (DramaCategory.Opening or DramaCategory.Ending or DramaCategory.Trophy);
            await view.GetComponent<IDramaView>()!.Play(
                drama.Title, libretto, gameModel.Masters.DramaSettingMaster, assetManager.Dramas, audioPlayer, gamePad, canSkip, ct);
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
        finally
        {
            if (view.Exists())
            {
                view.Destroy();
            }

            if (!events.Selected.Exists() && formerSelection.Exists())
            {
                events.Selected = formerSelection;
            }
        }
    }

    private (Drama Drama, DramaLibretto Libretto)? Find(DramaCategory category, int id, int? characterMasterId)
    {
        var drama = gameModel.Masters.GetDrama((int)category)?.Dramas.FirstOrDefault(drama => drama.Id == id);
        var libretto = drama?.Librettos.FirstOrDefault(libretto => libretto.CharacterMasterId == characterMasterId)
            ?? drama?.Librettos.FirstOrDefault(static libretto => libretto.CharacterMasterId is null);
        return libretto is null ? null : (drama!, libretto);
    }
}
