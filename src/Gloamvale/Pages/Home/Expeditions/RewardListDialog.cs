namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What can be won, and how likely each thing is.</summary>
public sealed class RewardListDialog : ResultDialogBase<RewardListDialogModel, int>
{
    public RewardListDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.RewardListDialog.Title;
        var columns = frame.Body.AddLine("Columns");
        columns.GetComponent<HorizontalLayoutGroup>()!.Padding = new Edges(8, 20, 0, 0);
        columns.AddWide("Item", new Text { Content = TermDefinition.RewardListDialog.ItemName, FontSize = 26, Color = Palette.Muted });
        columns.AddWide("Chance", new Text { Content = TermDefinition.RewardListDialog.DrawingRate, FontSize = 26, Color = Palette.Muted, Alignment = Alignment.UpperRight });
        var list = frame.AddItems(static row => new RewardItemContent(row));
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
