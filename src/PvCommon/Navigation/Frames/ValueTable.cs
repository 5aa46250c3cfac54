using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Muted labels with their values at the right, on a dark ground.</summary>
public sealed class ValueTable
{
    private readonly int _columns;
    private QuarnObject? _line;

    internal ValueTable(QuarnObject parent, int columns)
    {
        _columns = columns;
        Object = parent.AddChild("Values", new RectTransform(), new Panel { Color = Palette.Ink }).Object;
        Object.AddComponent(new VerticalLayoutGroup { Padding = new Edges(24, 24, 14, 14), Spacing = 6 });
    }

    public QuarnObject Object { get; }

    /// <summary>Adds a label in the next column, and returns its value.</summary>
    public Text Add(string label, string value = "")
    {
        if (_line is null || _line.Transform.Children.Count == _columns)
        {
            _line = AddLine();
        }

        return AddCell(_line, label, value);
    }

    /// <summary>Adds a label on a line of its own, for a long value.</summary>
    public Text AddWide(string label, string value = "")
    {
        _line = null;
        return AddCell(AddLine(), label, value);
    }

    private QuarnObject AddLine() => Object.AddChild("Line", new RectTransform(), new HorizontalLayoutGroup { Spacing = 32 }).Object;

    private static Text AddCell(QuarnObject line, string label, string value)
    {
        var cell = line.AddChild(label, new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 }).Object;

        // Columns are equally wide, whatever stands in them.
        cell.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        cell.AddChild("Label", new RectTransform(), new Text { Content = label, Color = Palette.Muted, MostLines = 1, Alignment = Alignment.MiddleLeft })
            .Object.AddComponent(new LayoutElement { Width = new LayoutSize(Flexible: 1) });
        return cell.AddChild("Value", new RectTransform(), new Text { Content = value, IsBold = true, MostLines = 1, Alignment = Alignment.MiddleRight });
    }
}
