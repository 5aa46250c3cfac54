/*
 * Shows a labelled number with four buttons for its steps. A click hands the step to the model's
 * UpdateValue, which keeps it within the bounds and reports it, and then the text is written anew.
 * Template builds the row and gives its text and its button container to the private constructor.
 */
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Development;

/// <summary>A number between buttons that change it by one and by ten.</summary>
public sealed class DebugRangeEditorContent : CommonView
{
    private static readonly int[] Steps = [-10, -1, 1, 10];

    private DebugRangeEditorContent(Text text, QuarnObject buttons)
    {
        Show(() => Describe(Model), text);
        foreach (var step in Steps)
        {
            // The format puts a sign before positive steps too: 10 becomes +10 and -1 stays -1.
            ButtonFrame.Add(buttons, step.ToString("+0;-0"), new CommonButton()).Bind(null, () =>
            {
                Model.UpdateValue(step);
                // The model doesn't announce a new Value, so the text has to be set by hand after
                // each step.
                text.Content = Describe(Model);
            });
        }
    }

    public static Template Template { get; } = Template.For(nameof(DebugRangeEditorContent), static () =>
    {
        var row = new QuarnObject(nameof(DebugRangeEditorContent), new RectTransform());
        row.AddComponent(new VerticalLayoutGroup { Spacing = 12, Padding = new Edges(0, 0, 8, 8) });
        var text = row.AddChild("Value", new RectTransform(), new Text { IsBold = true, Alignment = Alignment.MiddleCenter });
        var buttons = row.AddChild("Buttons", new RectTransform(), new HorizontalLayoutGroup { Spacing = 12 }).Object;
        return row.AddComponent(new DebugRangeEditorContent(text, buttons));
    });

    private DebugRangeEditorContentModel Model => (DebugRangeEditorContentModel)DataContext!;

    private static string Describe(DebugRangeEditorContentModel model) => $"{model.RangedValue.Label} {model.Value}";
}
