using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Gloamvale.Play.Tests.Kit;

internal sealed class KitRow : CommonButton<KitWindow>
{
    public KitRow(RowFrame frame) => Show(() => Model.Name, frame.Label);
}
