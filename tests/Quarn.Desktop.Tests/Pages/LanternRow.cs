/*
 * Shows a lantern's name and price in a list row, such as "40 G".
 */
using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Quarn.Desktop.Tests.Pages;

internal sealed class LanternRow : CommonButton<Lantern>
{
    public LanternRow(RowFrame frame)
    {
        Show(() => Model.Name, frame.Label);
        Show(() => $"{Model.Price} G", frame.Value);
    }
}
