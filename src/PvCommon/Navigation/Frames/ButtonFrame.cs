using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>The button that pages and dialogs share. Whatever is added to it later stands beside its label.</summary>
public static class ButtonFrame
{
    public const float Height = 84;

    private const float Lip = 5;
    private const string LabelName = "Label";

    private static readonly Color Indigo = Color.FromRgb(0x535E9C);

    /// <summary>Buttons side by side share the width evenly.</summary>
    /// <param name="parent">Usually has a horizontal layout.</param>
    /// <param name="label">What it says.</param>
    /// <param name="view">Makes a view of the button.</param>
    /// <param name="look">What its colour tells.</param>
    public static TView Add<TView>(QuarnObject parent, string label, TView view, ButtonLook look = default)
        where TView : CommonView => Build(new QuarnObject("Button", new RectTransform(), parent), label, view, look);

    /// <summary>A button that stands in no layout.</summary>
    public static TView Create<TView>(RectTransform place, string label, TView view)
        where TView : CommonView => Build(new QuarnObject("Button", place), label, view, default);

    public static void SetLook(QuarnObject button, ButtonLook look)
    {
        button.GetComponent<Panel>()!.Color = look switch { ButtonLook.Golden => Palette.Gold, ButtonLook.Red => Palette.Red, _ => Indigo };
        button.Transform.Find(LabelName)!.Object.GetComponent<Text>()!.Color = look == ButtonLook.Golden ? Palette.Outline : Palette.Text;
    }

    /// <summary>Whether it is what most players want next.</summary>
    public static bool IsGolden(QuarnObject control) => control.GetComponent<Panel>()?.Color == Palette.Gold;

    private static TView Build<TView>(QuarnObject button, string label, TView view, ButtonLook look)
        where TView : CommonView
    {
        button.AddComponent(new Panel
        {
            Gradient = new Gradient(new Color(1.12f, 1.12f, 1.12f), new Color(0.92f, 0.92f, 0.92f)),
            LineColor = Palette.Outline,
            LineWidth = 3,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -Lip)),
        });
        button.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1), Height = new LayoutSize(Height) });
        button.AddComponent(new HorizontalLayoutGroup
        {
            Padding = new Edges(16, 16, 4, 4),
            Spacing = 12,
            ChildAlignment = Alignment.MiddleCenter,
            FillsAcross = false,
        });
        button.AddChild(LabelName, new RectTransform(), new Text
        {
            Content = label,
            FontSize = 32,
            IsBold = true,
            MostLines = 2,
            Alignment = Alignment.MiddleCenter,
        });
        SetLook(button, look);
        button.AddComponent(new Button { TintsWhole = true });
        return button.AddComponent(view);
    }
}
