/*
 * Shows the text of a list row on a button, in at most two lines.
 */
namespace Pelvane.Gloamvale.Development;

public sealed class DebugButtonContent : CommonButton<DebugContentModel>
{
    public DebugButtonContent(RowFrame frame)
    {
        frame.Label.MostLines = 2;
        Show(() => Model.Text, frame.Label);
    }
}
