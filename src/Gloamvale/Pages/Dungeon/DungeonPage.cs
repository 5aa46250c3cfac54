using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>
/// Plays what its model asks for: a run and what comes of it, a replay, an expedition's find or the opening. Then it says
/// where the player goes.
/// </summary>
public sealed partial class DungeonPage : PageViewBase<MainScene>, IDialogUser, IAudioConsumer
{
    private readonly Subject<HomeGroupModelParameter> _return = new();
    private MainSystem _mainSystem = null!;

    public static Template Template { get; } =
        Template.For("Pages/DungeonPage", () => new QuarnObject("DungeonPage", RectTransform.Fill()).AddComponent(new DungeonPage()));

    /// <summary>Ends when the page has nothing more to play.</summary>
    public Task<HomeGroupModelParameter> AwaitReturn(CancellationToken ct) => _return.ToFirstTask(ct);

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
        // The page must be shown before it can ask for the next one.
        await Task.Yield();
        var dungeons = model.DungeonModel;
        var interruptions = new InterruptionManager(dungeons.DungeonInterruptionStorage, dungeons.DungeonReplayInterruptionStorage);
        var result = model.GroupModel.Mode switch
        {
            DungeonGroupModel.ExecMode.DungeonReplay => await ExecuteReplayAsync(model, interruptions, model.GroupModel.AdventureResult!),
            DungeonGroupModel.ExecMode.Expedition => await ExecuteExpeditionAsync(model, interruptions),
            DungeonGroupModel.ExecMode.Opening => await ExecuteOpeningAsync(model, interruptions),
            _ => await ExecuteDungeonAsync(model, interruptions),
        };
        CleanUp();
        _return.OnNext(result);
    }

    private async Task<HomeGroupModelParameter> ExecuteDungeonAsync(DungeonPageModel model, InterruptionManager interruptions)
    {
        var results = new DungeonResultManager(model.DungeonModel.DungeonResultStorage, model.Masters);
        if (results.Exists())
        {
            results.Resume();
            await this.FadeOut(AudioCategories.Bgm);
            this.PlayExclusive(SoundEffects.SystemVictory);
            var replay = results.CreateReplayManager(model.Masters.DungeonSettingMaster.FloorReplayTurns);
            return await FinishRunAsync(model, interruptions, results, replay, wasRatedTimeAttackCleared: false);
        }

        this.Play(SoundEffects.SystemFloorTransition);
        var setup = interruptions.Exists() ? SetupOnContinue(model, interruptions) : SetupOnStart(model);
        if (setup is null)
        {
            await LeaveBrokenRunAsync(model, interruptions);
            return new HomeGroupModelParameter(NavigationType.Title);
        }

        await (interruptions.Exists()
            ? _mainSystem.ContinueDungeonAsync(setup.SaveDataVersion, model, interruptions, setup.ReplayManager, results, NavigationToken)
            : _mainSystem.StartDungeonAsync(setup.SaveDataVersion, model, interruptions, setup.ReplayManager, results, NavigationToken));

        // A run that the player left for later has no result.
        return results.IsInterrupted
            ? new HomeGroupModelParameter(NavigationType.Title)
            : await FinishRunAsync(model, interruptions, results, setup.ReplayManager, setup.WasRatedTimeAttackCleared);
    }

    private async Task LeaveBrokenRunAsync(DungeonPageModel model, InterruptionManager interruptions)
    {
        if (!interruptions.Exists())
        {
            await this.GetDialogGroup().ShowAsync(TermDefinition.DungeonPage.CanNotStart, alignment: Alignment.UpperLeft);
            return;
        }

        await this.GetDialogGroup().ShowAsync(TermDefinition.Continuation.ValidationError, alignment: Alignment.UpperLeft);
        model.DungeonModel.RescueItemsFromDungeonInterruptionData();
        interruptions.Delete();
    }

    private async Task<HomeGroupModelParameter> ExecuteReplayAsync(
        DungeonPageModel model, InterruptionManager interruptions, AdventureResult adventureResult)
    {
        var replay = model.DungeonModel.DungeonReplayStorage.Read(adventureResult.ReplayDataFileNamePrefix)
            ?? throw new InvalidOperationException("The replay of this run is gone.");
        var replayManager = new ReplayManager(model.Masters.DungeonSettingMaster.FloorReplayTurns, ReplayBuffer.From(replay), null, null, false);
        await _mainSystem.ReplayDungeonAsync(
            replayManager.CreateDungeonInterruptionData().Version, model, interruptions, replayManager, NavigationToken);
        return new HomeGroupModelParameter(NavigationType.Home);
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

    /// <summary>Whatever still stands on the floor goes with the run.</summary>
    private void CleanUp()
    {
        foreach (var sprite in Global.KinemoraView?.Children.ToArray() ?? [])
        {
            sprite.Object.Destroy();
        }
    }
}
