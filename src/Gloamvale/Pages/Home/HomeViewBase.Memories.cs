/*
 * Leads from the choice of a dungeon to its list of finished runs, and from there to a replay. A
 * replay leaves the village through _dungeonButtonClicked, the same way as entering a dungeon.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <content>Galleries, rankings and the runs that can be watched again.</content>
public partial class HomeViewBase
{
    protected async Task ShowMemoriesDialogAsync(HomePageModel model, CancellationToken ct)
    {
        await ShowRankingDungeonSelectionDialogAsync(model, ct);
    }

    private async Task ShowRankingDungeonSelectionDialogAsync(HomePageModel model, CancellationToken ct)
    {
        // The nullable type keeps a closed window (null) apart from a dungeon whose id is 0. After
        // a closed list or a refused replay the selection opens again.
        while (await ShowAsync<int?>(Dialogs.CreateRankingSelection(), ct) is { } dungeonId)
        {
            if (await ShowRankingSelectionDialogAsync(Dialogs.CreateAdventureResultSelection(dungeonId, null), model, ct))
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

        if (ReplayDataFileValidationChecker.Validate(result, model.DungeonModel) is { Ok: false } refusal)
        {
            await TellAsync(refusal.ErrorMessage!);
            return false;
        }

        return _dungeonButtonClicked.TrySetResult(new DungeonGroupModelParameter(result));
    }
}
