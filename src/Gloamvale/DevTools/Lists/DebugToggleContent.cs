/*
 * Builds a toggle row that shows the text of its DebugContentModel and changes colour when it is
 * switched. The constructor is private, so rows are made by Template, which puts the panel, the
 * toggle and the label together.
 */
using PvCommon;

namespace Pelvane.Gloamvale.Development;

/// <summary>A row of a development list in which one row is chosen.</summary>
public sealed class DebugToggleContent : CommonToggle, IDataContextType
{
    private DebugToggleContent(Text label) => Show(() => ((DebugContentModel)DataContext!).Text, label);

    public static Template Template { get; } = Template.For(nameof(DebugToggleContent), static () =>
    {
        var row = new QuarnObject(nameof(DebugToggleContent), new RectTransform());
        var panel = row.AddComponent(new Panel { Color = Palette.Ink, LineColor = Palette.Line, Radius = 12 });
        // Runs only when the value changes, so the panel above has to start in the colours of the
        // off state.
        row.AddComponent(new Toggle { IsNavigable = false }).ValueChanged += isOn =>
            (panel.Color, panel.LineColor) = isOn ? (Palette.Raised, Palette.Gold) : (Palette.Ink, Palette.Line);
        return row.AddComponent(new DebugToggleContent(row.AddChild("Label", RectTransform.Fill(), new Text { Alignment = Alignment.MiddleCenter })));
    });

    public Type DataContextType => typeof(DebugContentModel);
}
