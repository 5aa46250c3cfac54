/*
 * Shows a title, a description and a row for each number; the rows apply their steps themselves,
 * so closing has nothing to confirm or return.
 */
namespace Pelvane.Gloamvale.Development;

public sealed class DebugRangeEditorDialog : DialogBase<DebugRangeEditorDialogModel>
{
    public DebugRangeEditorDialog(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        Show(() => Model.Description, frame.AddText(alignment: Alignment.UpperCenter));
        var list = frame.AddList(DebugRangeEditorContent.Template).View;
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        frame.AddCloseButton(Close);
    }
}
