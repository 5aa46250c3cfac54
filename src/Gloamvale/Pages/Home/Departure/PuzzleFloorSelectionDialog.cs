using PvCommon.UI.Controls;
using Navigation = Pelvane.Gloamvale.Pages.Home.SelectDungeonNavigationType;
using Terms = Pelvane.Gloamvale.TermDefinition.PuzzleFloorSelectionDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Answers with the puzzle to start, once the bag is empty: whatever went into a puzzle would be lost.</summary>
public sealed class PuzzleFloorSelectionDialog : ResultDialogBase<PuzzleFloorSelectionDialogModel, DungeonSelectionResult>
{
    public PuzzleFloorSelectionDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        var list = frame.AddList(static row => new PuzzleFloorSelectionContent(row));
        Show(() => Model.ContentModels, rows => list.View.DataContext = rows);
        list.View.ItemClicked.Subscribe<PuzzleFloorSelectionContentModel>(row => FireAndForget(ChooseAsync(row)));
        frame.AddCloseButton(() => Close(new(Navigation.Back)));
    }

    private async Task ChooseAsync(PuzzleFloorSelectionContentModel floor)
    {
        if (floor.IsLocked)
        {
            await Group.RefuseAsync(Terms.Locked);
            return;
        }

        if (!await Group.ShowAsync(string.Format(Terms.StartConfirmationFormat, floor.FloorNumber), CommonDialogMode.OkCancel))
        {
            return;
        }

        switch (Model.ExistsBaggageItems ? await Group.OfferStorehouseAsync(Model.MoveAllBaggageItems) : Navigation.GoForward)
        {
            case Navigation.GoForward:
                Close(new(Navigation.GoForward, floor.FloorNumber));
                break;
            case Navigation.MyBag:
                Close(new(Navigation.MyBag));
                break;
        }
    }
}
