namespace Pelvane.Gloamvale;

/// <summary>Lists the dungeons with their best scores, or with their achievements.</summary>
public sealed class StandingsDialog : DialogBase<StandingsDialogModel>
{
    public StandingsDialog(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        var list = frame.AddItems(static row => new StandingContent(row));
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
