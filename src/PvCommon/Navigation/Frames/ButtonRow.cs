using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Buttons side by side.</summary>
public sealed class ButtonRow
{
    internal ButtonRow(QuarnObject parent) =>
        Object = parent.AddChild("Buttons", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16, SkippedWhenEmpty = true }).Object;

    public QuarnObject Object { get; }

    /// <summary>Adds a button at the right end.</summary>
    public TView Add<TView>(string label, TView view, ButtonLook look = default)
        where TView : CommonView => ButtonFrame.Add(Object, label, view, look);
}
