using System.Numerics;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>A list of rows that scrolls, with a bar beside it while not everything can be seen.</summary>
public sealed class ListFrame
{
    private const float BarWidth = 8;
    private const float BarMargin = 12;

    public ListFrame(QuarnObject parent, RectTransform place)
    {
        var frame = new QuarnObject("List", place, parent);
        var view = frame.AddChild("View", RectTransform.Fill(new Edges(0, BarWidth + BarMargin, 0, 0)), new Mask());
        view.Object.AddComponent(new Image { Color = Color.Clear });
        Rows = view.Object.AddChild("Rows", RectTransform.Row(0, 0), new VerticalLayoutGroup { Spacing = 8, FitsHeight = true }).Object;

        var track = frame.AddChild("Bar", new RectTransform
        {
            AnchorMin = new Vector2(1, 0),
            AnchorMax = Vector2.One,
            Pivot = new Vector2(1, 0.5f),
            SizeDelta = new Vector2(BarWidth, 0),
        }, new Panel { Color = Palette.Ink, LineWidth = 0, Radius = BarWidth / 2 });
        var handle = track.Object.AddChild("Handle", RectTransform.Fill(), new Panel { Color = Palette.Line, LineWidth = 0, Radius = BarWidth / 2 });
        ScrollView = frame.AddComponent(new ScrollView
        {
            Content = Rows.RectTransform,
            VerticalScrollbar = track.Object.AddComponent(new Scrollbar { Handle = handle.RectTransform, TargetGraphic = handle }),
        });
    }

    /// <summary>Carries the rows.</summary>
    public QuarnObject Rows { get; }

    public ScrollView ScrollView { get; }
}
