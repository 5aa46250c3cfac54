using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Muted labels with their values at the right, on a dark ground.</summary>
public sealed class ValueTable
{
    internal ValueTable(QuarnObject parent)
    {
        Object = parent.AddChild("Values", new RectTransform(), new Panel { Color = Palette.Ink }).Object;
        Object.AddComponent(new VerticalLayoutGroup { Padding = new Edges(24, 24, 16, 16), Spacing = 8 });
    }

    public QuarnObject Object { get; }

    /// <summary>Adds a row and returns its value. The row disappears with the value's parent.</summary>
    public Text Add(string label, string value = "")
    {
        var row = Object.AddChild(label, new RectTransform(), new HorizontalLayoutGroup { Spacing = 24 }).Object;
        row.AddChild("Label", new RectTransform(), new Text { Content = label, Color = Palette.Muted, MostLines = 2, Alignment = Alignment.MiddleLeft })
            .Object.AddComponent(new LayoutElement { Width = new LayoutSize(Flexible: 1) });
        return row.AddChild("Value", new RectTransform(), new Text { Content = value, IsBold = true, MostLines = 2, Alignment = Alignment.MiddleRight });
    }
}
