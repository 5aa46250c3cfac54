/*
 * Takes a run that is over from its stored result to the parameter for the home page.
 * FinishRunAsync leads: it may ask about salvage, computes and saves the result, shows the windows
 * in turn and deletes the record. The other methods each serve one of these steps. Achievements
 * are read before and after saving, and the difference decides whether their animation is shown.
 */
using InGame;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <content>What comes of a run that is over.</content>
public sealed partial class DungeonPage
{
    /// <summary>
    /// The result is applied and saved before anything is shown, and its record deleted last: whenever the program ends, the
    /// items come home once, and the player sees what became of the run.
    /// </summary>
    private async Task<HomeGroupModelParameter> FinishRunAsync(
        DungeonPageModel model, InterruptionManager interruptions, DungeonResultManager results, ReplayManager replay)
    {
        var data = results.ResultData!;
        var master = model.Masters.GetDungeon(data.DungeonId)!;
        // A run whose items are already home is not asked about again. The answer must come before
        // GetDungeonResult, which works from the result type.
        if (!model.DungeonModel.IsBroughtHome(data.Date) && await ConfirmSalvageAsync(master, data))
        {
            results.OverwriteResultType(DungeonResultType.EscapeWithOnlyWeaponAndShield);
        }

        var result = MainSystem.GetDungeonResult(model.Masters, data.ResultType, results, master);
        var isShown = result.ResultType.IsNormalResult() && !master.IsPuzzle;
        if (isShown)
        {
            // The detail window can offer a replay, which needs this data, so it is stored before
            // any window opens.
            model.SaveReplayData(result, replay);
        }

        // Must be read before the result is saved, or there would be no earlier state to compare
        // with.
        var previous = GetAchievement(model, master);
        var isRanked = model.SaveAdventureResult(result, this.GetDataBagValue<SocialController>());
        try
        {
            if (isShown)
            {
                await ShowSalvagedItemsAsync(result);
                await ShowAdventureResultAsync(model, interruptions, master, result.AdventureResult);
            }

            if (isRanked)
            {
                await ShowRankingAsync(model, master, result.AdventureResult);
            }

            var present = GetAchievement(model, master);
            // Goes through the earlier keys, so present must hold them all. If SpecialClear was
            // false and is now true, the animation is shown.
            if (!master.IsTutorial && previous.Any(old => old.Value != present[old.Key]))
            {
                await ShowAsync(Dialogs.CreateAchievementAnimation(previous, present, master.DungeonType));
            }
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            // The same window would fail at every start of the game.
            Log.Exception(exception);
        }

        // A window that failed has been logged and still leads here. Cancellation does not, so the
        // record is kept then.
        results.Delete();
        return new HomeGroupModelParameter(NavigationType.Home, result.AdventureResult);
    }

    private static Dictionary<DungeonAchievementType, bool> GetAchievement(DungeonPageModel model, DungeonMaster master)
    {
        var achievement = model.DungeonModel.GetAchievement(master.Id);
        if (master.IsTimeAttack)
        {
            var report = new DungeonAchievementReport(model.DungeonModel, master, model.ItemModel);
            // Add throws on a key that is already there, so the dictionary must come without
            // SpecialClear at both calls in a run's end.
            achievement.Add(DungeonAchievementType.SpecialClear, report.IsRatedTimeAttackCleared);
        }

        return achievement;
    }

    /// <summary>Whoever falls in an ordinary dungeon may save what he wears, and his meat.</summary>
    private async Task<bool> ConfirmSalvageAsync(DungeonMaster master, DungeonResultData data)
    {
        if (data.ResultType != DungeonResultType.GameOver || !(master.IsNormal || master.IsTimeAttack))
        {
            return false;
        }

        var player = data.PlayerInterruptionData;
        // Weapon and shield count only when worn, while food is taken from the bag. With neither,
        // there is nothing to ask and the answer is false.
        Item[] items =
        [
            .. player.EquippedItems.Where(static item => item.ItemMaster?.Type is ItemCategoryType.Weapon or ItemCategoryType.Shield),
            .. player.Items.Select(static item => item.Item).Where(static item => item.ItemMaster?.Type == ItemCategoryType.Feed),
        ];
        return items.Length > 0 && await this.GetDialogGroup().ShowAsync<bool>(
            Dialogs.CreateDungeonItemRetrieval(items), NavigationToken, options: DialogCreationOptions.PageModalWithCanNotClose);
    }

    private async Task ShowSalvagedItemsAsync(DungeonResult result)
    {
        // Without baggage the window is left out. Otherwise the predicate tells it which items
        // were worn.
        if (result.BaggageItems.Length > 0)
        {
            await ShowAsync(Dialogs.CreateDungeonSalvagedItem(
                result.BaggageItems, item => result.EquippedItemIds.Contains(item.Id), result.CursedEquippedItemIds.Length > 0));
        }
    }

    /// <summary>Shows what became of the run, as often as the player watches it again.</summary>
    private async Task ShowAdventureResultAsync(
        DungeonPageModel model, InterruptionManager interruptions, DungeonMaster master, AdventureResult result)
    {
        // The pattern covers both result types, so each needs a time attack. A run that ended by
        // escape gets no lap times.
        if (master.IsTimeAttack && result.ResultType is DungeonResultType.GameClear or DungeonResultType.GameOver)
        {
            await ShowAsync(Dialogs.CreateAdventureResultLapRecord(result));
        }

        // Each round makes a new model and waits for an answer, and anything but Replay ends the
        // loop. Runs of one-time dungeons can't be protected from here.
        while (await this.GetDialogGroup().ShowAsync<AdventureResultDetailDialogResult>(
            Dialogs.CreateAdventureResultDetail(result, !master.IsOneTime), NavigationToken) == AdventureResultDetailDialogResult.Replay)
        {
            // A replay that fails is caught inside the loop, so the player gets a message and then
            // the details again. Cancellation passes through and ends the loop.
            try
            {
                await PlayReplayAsync(model, interruptions, result);
            }
            catch (Exception exception) when (exception is not OperationCanceledException)
            {
                Log.Exception(exception);
                await ShowTextAsync(TermDefinition.AdventureResultDetailDialog.ReplayDataFormatIsOld);
            }
        }
    }

    private async Task ShowRankingAsync(DungeonPageModel model, DungeonMaster master, AdventureResult result)
    {
        await ShowAsync(Dialogs.CreateAdventureResultSelection(master.Id, result));
        // The gift needs a cleared time attack with a target, within the time and not yet
        // achieved. The limit is included: with a target of 300 seconds, 300 earns it and 301 does
        // not.
        if (result.ResultType == DungeonResultType.GameClear
            && master is { IsTimeAttack: true, TimeAttackInfo: { } target }
            && result.ElapsedSeconds <= target.TargetSeconds
            && !model.DungeonModel.IsAchievedTimeAttack)
        {
            await ShowAsync(Dialogs.CreateOneTimeGiftItem(target.GiftMaster!));
            model.DungeonModel.OpenTimeAttackReward(target.GiftMaster!.Id);
        }
    }
}
