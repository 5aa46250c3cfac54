using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Things one below the other that scroll when there are too many, with a bar in the margin beside them.</summary>
public class ScrollFrame
{
    private const float BarWidth = 8;
    private const float BarDistance = 12;

    internal ScrollFrame(QuarnObject parent, string name, LayoutGroup group, float leastHeight, bool remembersHeight)
    {
        var frame = new QuarnObject(name, new RectTransform(), parent);
        frame.AddComponent(new VerticalLayoutGroup());

        // A list's bar and arrows stand in the margin beside it, and the lines of panels reach half a pixel beyond their edge.
        var view = frame.AddChild("View", new RectTransform(), new Mask { Margin = new Vector2(BarDistance + 2 * BarWidth, 1) }).Object;
        view.AddComponent(new Image { Color = Color.Clear });
        Content = view.AddChild("Content", RectTransform.Row(0, 0), group).Object;
        view.AddComponent(new ScrollLayout(Content.RectTransform, leastHeight, remembersHeight));

        var track = frame.AddChild("Bar", new RectTransform
        {
            AnchorMin = new Vector2(1, 0),
            AnchorMax = Vector2.One,
            Pivot = new Vector2(0, 0.5f),
            SizeDelta = new Vector2(BarWidth, 0),
            AnchoredPosition = new Vector2(BarDistance, 0),
        }, new Panel { Color = Palette.Ink, LineWidth = 0, Radius = BarWidth / 2 });
        track.Object.AddComponent(new LayoutElement { IgnoreLayout = true });
        var handle = track.Object.AddChild("Handle", RectTransform.Fill(), new Panel { Color = Palette.Line, LineWidth = 0, Radius = BarWidth / 2 });
        ScrollView = frame.AddComponent(new PvScrollRect
        {
            Content = Content.RectTransform,
            VerticalScrollbar = track.Object.AddComponent(new Scrollbar { Handle = handle.RectTransform, TargetGraphic = handle, IsNavigable = false }),
        });
    }

    /// <summary>Stacks whatever is put into it.</summary>
    public QuarnObject Content { get; }

    public PvScrollRect ScrollView { get; }
}
