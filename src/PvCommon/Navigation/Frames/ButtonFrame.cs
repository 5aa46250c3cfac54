using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>The button that pages and dialogs share.</summary>
public static class ButtonFrame
{
    public const float Height = 88;

    private const int FontSize = 32;

    /// <summary>Buttons side by side share the width evenly.</summary>
    /// <param name="parent">Usually has a horizontal layout.</param>
    /// <param name="label">What it says.</param>
    /// <param name="view">Makes a view of the button.</param>
    /// <param name="isPrimary">Whether it stands out, as the answer that most players want.</param>
    public static TView Add<TView>(QuarnObject parent, string label, TView view, bool isPrimary = false)
        where TView : CommonView
    {
        var panel = parent.AddChild(label, new RectTransform(), new Panel
        {
            Color = isPrimary ? Palette.Gold : Palette.Raised,
            LineColor = isPrimary ? Palette.Text : Palette.Line,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -5)),
        });
        var button = panel.Object;
        button.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1), Height = new LayoutSize(Height) });
        button.AddChild("Label", RectTransform.Fill(new Edges(12, 12, 0, 0)), new Text
        {
            Content = label,
            FontSize = FontSize,
            Color = isPrimary ? Palette.Outline : Palette.Text,
            Alignment = Alignment.MiddleCenter,
        });
        button.AddComponent(new Button());
        return button.AddComponent(view);
    }
}
