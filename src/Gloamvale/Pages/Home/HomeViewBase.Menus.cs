/*
 * Turns the answers of two menus into further windows or into a departure. The options can leave
 * the village for the opening or for the startup, and the memories can leave it for a replay. A
 * departure is made by completing one of the task sources that the navigator awaits; IsLeaving
 * then becomes true and RunAloneAsync doesn't unlock the controls. Windows that don't lead away
 * simply return, which ends the flow.
 */
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>The options, and the memories: galleries, rankings and the runs that can be watched again.</content>
public partial class HomeViewBase
{
    protected async Task ShowOptionMenuDialogAsync()
    {
        switch (await ShowAsync<OptionMenuDialogResult>(this.Dialogs.CreateOptionMenu()))
        {
            case OptionMenuDialogResult.Opening:
                // The opening travels as a dungeon parameter with its own ExecMode, so the
                // navigator receives it from AwaitClickDungeonButton.
                _dungeonButtonClicked.TrySetResult(new DungeonGroupModelParameter(DungeonGroupModel.ExecMode.Opening));
                break;
            case OptionMenuDialogResult.BackStartup:
                _startUpTcs.TrySetResult();
                break;
        }
    }

    protected async Task ShowMemoriesDialogAsync(HomePageModel model, CancellationToken ct)
    {
        // The inner await brings the player's choice, the outer one waits for the window it leads
        // to. History drops the bool of its list, as there is no selection to return to; the
        // ranking needs it to end its loop. An answer without an arm ends the flow at once.
        await (await ShowAsync<MemoriesDialogResult>(this.Dialogs.CreateMemories(), ct) switch
        {
            MemoriesDialogResult.Ranking => ShowRankingDungeonSelectionDialogAsync(model, ct),
            MemoriesDialogResult.EnemyGallery => ShowGalleryAsync(GalleryMasterType.Enemy, ct),
            MemoriesDialogResult.ItemGallery => ShowGalleryAsync(GalleryMasterType.Item, ct),
            MemoriesDialogResult.EquipmentGallery => ShowGalleryAsync(GalleryMasterType.Equipment, ct),
            MemoriesDialogResult.History => ShowRankingSelectionDialogAsync(this.Dialogs.CreateAdventureResultSelection(), model, ct),
            MemoriesDialogResult.Achievements => this.RequireDataBagValue<SocialController>().ShowAchievementsUI(),
            MemoriesDialogResult.Leaderboards => this.RequireDataBagValue<SocialController>().ShowLeaderboardUI(),
            MemoriesDialogResult.BattleRecord => ShowAsync(this.Dialogs.CreatePlayRecord()),
            _ => Task.CompletedTask,
        });
    }

    private Task ShowGalleryAsync(GalleryMasterType type, CancellationToken ct) => ShowAsync(this.Dialogs.CreateGallerySelection(type, null), ct);

    private async Task ShowRankingDungeonSelectionDialogAsync(HomePageModel model, CancellationToken ct)
    {
        while (await ShowAsync<int?>(this.Dialogs.CreateRankingSelection(), ct) is { } dungeonId)
        {
            if (await ShowRankingSelectionDialogAsync(this.Dialogs.CreateAdventureResultSelection(dungeonId, null), model, ct))
            {
                return;
            }
        }
    }

    /// <summary>Lists finished runs. True when the player leaves to watch one.</summary>
    private async Task<bool> ShowRankingSelectionDialogAsync(AdventureResultSelectionDialogModel list, HomePageModel model, CancellationToken ct)
    {
        if (await ShowAsync<AdventureResult>(list, ct) is not { } result)
        {
            return false;
        }

        // Checked before leaving, so that a run which can't be replayed is explained here, while
        // the player is still in the village.
        if (ReplayDataFileValidationChecker.Validate(result, model.DungeonModel) is { Ok: false } refusal)
        {
            await TellAsync(refusal.ErrorMessage!);
            return false;
        }

        // False if a departure for a dungeon was already set; that first one stays in force.
        return _dungeonButtonClicked.TrySetResult(new DungeonGroupModelParameter(result));
    }
}
