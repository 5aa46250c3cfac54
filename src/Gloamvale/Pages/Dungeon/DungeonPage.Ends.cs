using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <content>What comes of a run that is over.</content>
public sealed partial class DungeonPage
{
    /// <summary>The result is applied and saved first and its record deleted last, so that no end of the program loses it.</summary>
    private async Task<HomeGroupModelParameter> FinishRunAsync(
        DungeonPageModel model,
        InterruptionManager interruptions,
        DungeonResultManager results,
        ReplayManager? replay,
        bool wasRatedTimeAttackCleared)
    {
        var type = results.ResultData!.ResultType;
        var master = model.Masters.GetDungeon(results.ResultData.DungeonId)!;
        var result = MainSystem.GetDungeonResult(model.Masters, type, results, master);
        if (type.IsNormalResult() && !master.IsPuzzle && replay is not null)
        {
            model.SaveReplayData(result, replay);
        }

        model.SaveAdventureResult(result);
        results.Delete();
        return new HomeGroupModelParameter(NavigationType.Home, result.AdventureResult);
    }
}
