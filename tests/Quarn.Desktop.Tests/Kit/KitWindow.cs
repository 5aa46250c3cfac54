/*
 * Lists the kinds of windows to try out, each a name with a function that makes its model.
 * CreateAll only puts the list together; a model comes into being when its CreateModel is called,
 * and anew with each call. Whatever goes wrong in making one therefore shows up at that call.
 */
using Pelvane.Gloamvale;
using TaskNavigation.Navigatables.Dialogs;

namespace Quarn.Desktop.Tests.Kit;

/// <summary>One kind of window with something to show.</summary>
public sealed record KitWindow(string Name, Func<object> CreateModel)
{
    /// <summary>
    /// The functions hold on to the game, so they see its state at the time of the call. "Error"
    /// joins all tips with blank lines into one long text, and the windows about results need at
    /// least two entries in Results.
    /// </summary>
    internal static KitWindow[] CreateAll(KitGame game)
    {
        var (dialogs, masters) = (game.Dialogs, game.Model.Masters);
        return
        [
            new("Message", static () => new CommonDialogModel(TermDefinition.Common.Error, TermDefinition.Common.SaveDataDamegedDesciption, CommonDialogMode.Ok)),
            new("Question", static () => new CommonDialogModel("", TermDefinition.Common.ConfirmExitApplicationMessage, CommonDialogMode.OkCancel)),
            new("Error", () => dialogs.CreateError(TermDefinition.Common.Error, string.Join("\n\n", masters.Tipss.Select(static tips => tips.Description)), TermDefinition.Common.GoBackTitle)),
            new("Tips", () => dialogs.CreateDungeonTips(masters.Tipss.First(), isSuppressible: true, isCancellable: true)),
            new("Victory", () => dialogs.CreateAdventureResultDetail(game.Results[0], protectButtonEnabled: true)),
            new("Defeat", () => dialogs.CreateAdventureResultDetail(game.Results[1], protectButtonEnabled: true)),
            new("Floor times", () => dialogs.CreateAdventureResultLapRecord(game.Results[1])),
            new("Ranking", () => dialogs.CreateAdventureResultSelection(game.Results[0].DungeonMasterId, game.Results[0])),
            new("History", () => dialogs.CreateAdventureResultSelection()),
            new("Bag", () => dialogs.CreateDungeonItemSelection(game.Player, false, 1, isEnemyCaptuableDungeon: true)),
        ];
    }
}
