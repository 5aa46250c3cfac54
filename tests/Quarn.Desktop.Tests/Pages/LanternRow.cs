using PvCommon.UI.Frames;

namespace Quarn.Desktop.Tests.Pages;

internal sealed class LanternRow(RowFrame frame) : ButtonView
{
    public static Template Template { get; } = Template.For("LanternRow", static () =>
    {
        var frame = new RowFrame("LanternRow");
        return frame.Attach(new LanternRow(frame));
    });

    protected override void SetData(object? data)
    {
        if (data is Lantern lantern)
        {
            frame.Label.Content = lantern.Name;
            frame.Detail.Content = $"<color=#F0BE48>{lantern.Price}</color> G";
        }
    }
}
