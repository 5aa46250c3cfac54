/*
 * Serves both as the ranking of a dungeon and as the history of runs, depending on the model. When
 * the player comes from a run, a header tells of its place and its score or time, and the list can
 * only be read. Otherwise a click on a row opens its details, and a wish to replay closes this
 * window with that run as the answer.
 */
using System.Globalization;
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>Lists finished runs, and answers with the one to watch again.</summary>
public sealed class AdventureResultSelectionDialog : ResultDialogBase<AdventureResultSelectionDialogModel, AdventureResult>
{
    public AdventureResultSelectionDialog(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        var lately = frame.AddValues();
        var score = lately.Add(TermDefinition.AdventureResultSelectionDialog.MyScore);
        var time = lately.Add(TermDefinition.AdventureResultSelectionDialog.MyClearTime);
        var header = frame.Body.AddLine("Place", alignment: Alignment.MiddleCenter);
        var hero = header.AddSquare("Hero", 88, new Image { PreservesAspect = true });
        var rank = header.AddChild("Rank", new RectTransform(), new Text { FontSize = 40, IsBold = true, Color = Palette.Gold, Wraps = false });
        // The picture is hidden first, so that no hero is left when the id is null, as it is for a
        // run outside the listed ones.
        Show(() => Model.CharacterImageId, imageId =>
        {
            hero.Object.ActiveSelf = false;
            if (imageId is { } id)
            {
                hero.SetHeaderCharacterImage(id);
            }
        });
        Show(() => Model.ShowLatelyResult, isShown => lately.Object.ActiveSelf = header.ActiveSelf = isShown);
        // Just one of the two values is shown, and its parent is switched so that no empty entry
        // remains.
        Show(() => Model.IsTimeAttack, isTimeAttack => (score.Object.Parent!.ActiveSelf, time.Object.Parent!.ActiveSelf) = (!isTimeAttack, isTimeAttack));
        Show(() => Model.LatelyScore.ToSeparateString(), score);
        // A run that ended in defeat has no clear time to show.
        Show(() => Model.IsGameOver ? "--:--" : Model.LatelyTime.FormatDigital(), time);
        Show(() => Model.LatelyRank is { } place
            ? string.Format(CultureInfo.InvariantCulture, TermDefinition.AdventureResultSelectionDialog.RankingFormat, place)
            : TermDefinition.AdventureResultSelectionDialog.OutsideTheRanking, rank);

        var list = frame.AddList(static row => new AdventureResultSelectionContent(row));
        Show(() => Model, model =>
        {
            list.IsReadOnly = model.ShowLatelyResult;
            list.IsTight = model.ContentModels is not [];
            list.View.DataContext = model.ContentModels;
        });
        Show(() => Model.ContentModels is [] ? TermDefinition.AdventureResultSelectionDialog.NoAdventureResultsFoundMessage : "", list.Placeholder);
        list.View.ItemClicked.Subscribe<AdventureResultSelectionContentModel>(row => FireAndForget(OpenAsync(row.AdventureResult)));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }

    /// <summary>
    /// An answer other than Replay leaves this window open, so the player can look at one run after
    /// another.
    /// </summary>
    private async Task OpenAsync(AdventureResult result)
    {
        // Who comes from a run has just seen its details.
        if (!Model.ShowLatelyResult
            && await Group.ShowAsync<AdventureResultDetailDialogResult>(Model.CreateDetail(result), NavigationToken) == AdventureResultDetailDialogResult.Replay)
        {
            Close(result);
        }
    }
}
