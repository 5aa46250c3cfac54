using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Tabs side by side, of which one is chosen.</summary>
public sealed class TabRow
{
    private const float Height = 76;

    private readonly ToggleGroup _group;

    internal TabRow(QuarnObject parent) =>
        _group = parent.AddChild("Tabs", new RectTransform(), new HorizontalLayoutGroup { Spacing = 12 }).Object.AddComponent(new ToggleGroup());

    public QuarnObject Object => _group.Object;

    /// <summary>Adds a tab at the right end. The first one is chosen until somebody switches another one on.</summary>
    public Toggle Add(string label)
    {
        var panel = _group.Object.AddChild("Tab", new RectTransform(), new Panel { Radius = 12 });
        panel.Object.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1), Height = new LayoutSize(Height) });
        panel.Object.AddComponent(new HorizontalLayoutGroup
        {
            Padding = new Edges(12, 12, 4, 4),
            Spacing = 12,
            ChildAlignment = Alignment.MiddleCenter,
            FillsAcross = false,
        });
        var text = panel.Object.AddChild("Label", new RectTransform(), new Text { Content = label, Alignment = Alignment.MiddleCenter, MostLines = 2 });
        var tab = panel.Object.AddComponent(new Toggle { TintsWhole = true, IsOn = _group.ActiveToggle is null, Group = _group });
        tab.ValueChanged += Show;
        Show(tab.IsOn);
        return tab;

        void Show(bool isOn)
        {
            panel.Color = isOn ? Palette.Raised : Palette.Ink;
            panel.LineColor = isOn ? Palette.Gold : Palette.Line;
            text.Color = isOn ? Palette.Text : Palette.Muted;
            text.IsBold = isOn;
        }
    }
}
