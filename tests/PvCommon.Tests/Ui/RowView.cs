/*
 * Provides the row that the list tests use as their template: an image with a label that shows the
 * text of a model. The row also stands for that text as its result and records how it is toggled.
 */
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

/// <summary>A row of a list: shows its model's text, and can be clicked and toggled.</summary>
internal sealed class RowView : CommonTangibleView, IDataContextType, IToggleContent, IViewResult<string>
{
    public static readonly Template Template = Template.For("Row", static () =>
    {
        var row = new QuarnObject("Row", RectTransform.Row(0, 60));
        row.AddComponent(new Image());
        return row.AddComponent(new RowView { Label = row.AddChild("Label", RectTransform.Fill(), new Text()) });
    });

    private bool _isOn;

    public required Text Label { get; init; }

    public Type DataContextType => typeof(Model);

    public List<bool> Toggled { get; } = [];

    public bool IsOn
    {
        get => _isOn;
        set
        {
            _isOn = value;
            // Records each assignment, even one that repeats the current value.
            Toggled.Add(value);
        }
    }

    public string Result => Label.Content;

    /// <summary>
    /// Null or data of another type empties the label, so a reused row keeps no old text.
    /// </summary>
    protected override void SetData(object? data) => Label.Content = (data as Model)?.Text ?? "";
}
