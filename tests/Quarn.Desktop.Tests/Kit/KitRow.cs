/*
 * Shows the window's name, read through a function, not at construction.
 */
using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Quarn.Desktop.Tests.Kit;

internal sealed class KitRow : CommonButton<KitWindow>
{
    public KitRow(RowFrame frame) => Show(() => Model.Name, frame.Label);
}
