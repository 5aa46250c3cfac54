using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Gloamvale.Play.Tests.Navigation;

internal sealed class LanternRow : CommonButton<Lantern>
{
    public LanternRow(RowFrame frame)
    {
        Show(() => Model.Name, frame.Label);
        Show(() => $"{Model.Price} G", frame.Value);
    }
}
