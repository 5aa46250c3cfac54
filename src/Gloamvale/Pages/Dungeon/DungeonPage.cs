using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Serialization;
using InGame;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;
using TaskNavigation.Behaviours;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>
/// Plays what its model asks for: a run and what comes of it, a replay, an expedition's find or the opening. Then it says
/// where the player goes.
/// </summary>
public sealed partial class DungeonPage : PageViewBase, INonrecyclablePage, IDialogUser, IAudioConsumer, IDisposable
{
    private readonly TaskCompletionSource<HomeGroupModelParameter> _return = new();
    private MainSystem _mainSystem = null!;

    private DialogModelFactory Dialogs => field ??= this.RequireDataBagValue<DialogModelFactory>();

    public static Template Template { get; } =
        Template.For("Pages/DungeonPage", () => new QuarnObject("DungeonPage", RectTransform.Fill()).AddComponent(new DungeonPage()));

    public override bool HasFadeIn => false;

    /// <summary>Ends when the page has nothing more to play.</summary>
    public Task<HomeGroupModelParameter> AwaitReturn(CancellationToken ct) => _return.Task.WaitAsync(ct);

    /// <summary>Whatever still stands on the floor goes with the page, however that is left. The cover hides it by then.</summary>
    public void Dispose()
    {
        foreach (var sprite in Global.KinemoraView?.Children.ToArray() ?? [])
        {
            sprite.Object.Destroy();
        }
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        _mainSystem = MainSystem.Create(Object);
    }

    protected override void SetData(object? data)
    {
        if (data is DungeonPageModel model)
        {
            FireAndForget(ExecuteAsync(model));
        }
    }

    private async Task ExecuteAsync(DungeonPageModel model)
    {
        HomeGroupModelParameter result;
        try
        {
            result = await PlayAsync(model);
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            // The player mustn't be left on an empty page. What was saved waits for the next try.
            Application.Current.ReportUnhandledException(exception);
            result = new HomeGroupModelParameter(NavigationType.Title);
        }

        _return.SetResult(result);
    }

    private Task<HomeGroupModelParameter> PlayAsync(DungeonPageModel model)
    {
        var dungeons = model.DungeonModel;
        var interruptions = new InterruptionManager(dungeons.DungeonInterruptionStorage, dungeons.DungeonReplayInterruptionStorage);
        return model.GroupModel.Mode switch
        {
            DungeonGroupModel.ExecMode.DungeonReplay => ExecuteReplayAsync(model, interruptions),
            DungeonGroupModel.ExecMode.Expedition => ExecuteExpeditionAsync(model, interruptions),
            DungeonGroupModel.ExecMode.Opening => ExecuteOpeningAsync(model, interruptions),
            _ => ExecuteDungeonAsync(model, interruptions),
        };
    }

    /// <summary>A result that waits comes first, then a suspended run.</summary>
    private async Task<HomeGroupModelParameter> ExecuteDungeonAsync(DungeonPageModel model, InterruptionManager interruptions)
    {
        var results = new DungeonResultManager(model.DungeonModel.DungeonResultStorage, model.Masters);
        if (results.Exists())
        {
            return await ResumeResultAsync(model, interruptions, results);
        }

        this.Play(SoundEffects.SystemFloorTransition);
        var isContinued = interruptions.Exists();
        var setup = isContinued ? SetupOnContinue(model, interruptions) : SetupOnStart(model);
        if (setup is null)
        {
            await (isContinued ? LeaveBrokenRunAsync(model, interruptions) : ShowTextAsync(TermDefinition.DungeonPage.CanNotStart));
            return new HomeGroupModelParameter(NavigationType.Title);
        }

        try
        {
            await (isContinued
                ? _mainSystem.ContinueDungeonAsync(setup.SaveDataVersion, model, interruptions, setup.ReplayManager, results, NavigationToken)
                : _mainSystem.StartDungeonAsync(setup.SaveDataVersion, model, interruptions, setup.ReplayManager, results, NavigationToken));
        }
        catch (Exception exception) when (isContinued && exception is not (OperationCanceledException or OutOfMemoryException or SaveFileException))
        {
            // Only the restoring fails here. It would fail again at every try.
            Log.Exception(exception);
            await LeaveBrokenRunAsync(model, interruptions);
            return new HomeGroupModelParameter(NavigationType.Title);
        }

        // A run that the player left for later has no result.
        return results.IsInterrupted
            ? new HomeGroupModelParameter(NavigationType.Title)
            : await FinishRunAsync(model, interruptions, results, setup.ReplayManager);
    }

    /// <summary>The program has ended before the player had seen what became of the run.</summary>
    private async Task<HomeGroupModelParameter> ResumeResultAsync(
        DungeonPageModel model, InterruptionManager interruptions, DungeonResultManager results)
    {
        try
        {
            results.Resume();
        }
        catch (Exception exception) when (exception is DamagedSaveException or NewerDataException)
        {
            Log.Exception(exception);
            results.SetAside();
            await ShowTextAsync(TermDefinition.DungeonPage.ResultIsDamaged);
            return new HomeGroupModelParameter(NavigationType.Title);
        }

        // The program may have ended before it had deleted the suspended run, which must not be played and paid again.
        interruptions.Delete();
        var data = results.ResultData!;
        if (model.Masters.GetDungeon(data.DungeonId) is null || model.Masters.GetCharacter(data.PlayerCharacterMasterId) is null)
        {
            model.SaveUnknownAdventureResult(MainSystem.GetDungeonResult(model.Masters, data.ResultType, results, dungeonMaster: null));
            results.SetAside();
            await ShowTextAsync(TermDefinition.DungeonPage.ResultIsUnknown);
            return new HomeGroupModelParameter(NavigationType.Title);
        }

        // The end of the program ends the fade too. The result then waits for the next start.
        await this.FadeOut(AudioCategories.Bgm);
        NavigationToken.ThrowIfCancellationRequested();
        this.PlayExclusive(SoundEffects.SystemVictory);

        // A victory is saved some seconds before its reward is given.
        if (data.ResultType == DungeonResultType.GameClear && model.GetDungeonReward(data.PlayerCharacterMasterId, data.DungeonId, data.FloorNumber) is { } gift)
        {
            model.OpenDungeonReward(gift.Id);
            await ShowAsync(Dialogs.CreateOneTimeGiftItem(gift));
        }

        return await FinishRunAsync(model, interruptions, results, results.CreateReplayManager(model.Masters.DungeonSettingMaster.FloorReplayTurns));
    }

    private async Task LeaveBrokenRunAsync(DungeonPageModel model, InterruptionManager interruptions)
    {
        await ShowTextAsync(TermDefinition.Continuation.ValidationError);
        interruptions.Abandon(model.DungeonModel);
    }

    private async Task<HomeGroupModelParameter> ExecuteReplayAsync(DungeonPageModel model, InterruptionManager interruptions)
    {
        await PlayReplayAsync(model, interruptions, model.GroupModel.AdventureResult!);
        return new HomeGroupModelParameter(NavigationType.Home);
    }

    /// <summary>Plays a finished run again, up to its result.</summary>
    private async Task PlayReplayAsync(DungeonPageModel model, InterruptionManager interruptions, AdventureResult result)
    {
        var data = model.DungeonModel.DungeonReplayStorage.Read(result.ReplayDataFileNamePrefix)
            ?? throw new InvalidOperationException("The replay of this run is gone.");
        var recorder = this.GetDataBagValue<ReplayController>();
        var replay = new ReplayManager(model.Masters.DungeonSettingMaster.FloorReplayTurns, ReplayBuffer.From(data), null, null, isRestoreFromInterruption: false)
        {
            StartsScreenRecording = recorder is not null && await recorder.IsAvailableAsync(),
        };
        await _mainSystem.ReplayDungeonAsync(
            replay.CreateDungeonInterruptionData().Version, model, interruptions, replay, NavigationToken);
        if (result.DungeonMaster is { IsTimeAttack: true })
        {
            await ShowAsync(Dialogs.CreateAdventureResultLapRecordReplay(result));
        }

        await ShowAsync(Dialogs.CreateAdventureResultDetailReplay(result));
        await (recorder?.StopRecordingAsync() ?? Task.CompletedTask);
    }

    private async Task<HomeGroupModelParameter> ExecuteExpeditionAsync(DungeonPageModel model, InterruptionManager interruptions)
    {
        var result = model.GroupModel.ExpeditionResult!;
        if (model.GalleryModel.CreateGalleryAchievementItem(result.Reward.ItemMasterId, isAcquired: true) is { } find)
        {
            model.GalleryModel.AddGalleryAchievements([find]);
        }

        await _mainSystem.StartExpeditionAsync(model, result, interruptions, NavigationToken);
        return new HomeGroupModelParameter(NavigationType.Home);
    }

    private async Task<HomeGroupModelParameter> ExecuteOpeningAsync(DungeonPageModel model, InterruptionManager interruptions)
    {
        await _mainSystem.StartOpeningAsync(model, interruptions, NavigationToken);
        return new HomeGroupModelParameter(NavigationType.Tutorial);
    }

    private Task ShowAsync(object dialogModel) => this.GetDialogGroup().ShowAsync(dialogModel, NavigationToken);

    private Task ShowTextAsync(string text) => this.GetDialogGroup().ShowAsync(text, alignment: Alignment.UpperLeft);
}
