/*
 * Builds one row of the lap time list: a floor at the left, its time at the right, and a
 * background behind both. Template makes the row object and attaches this view, whose constructor
 * adds the parts and binds them to Model. The list hands each row its model through DataContext.
 */
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>A floor and its time.</summary>
internal sealed class AdventureResultLapRecordContent : CommonView, IDataContextType
{
    /// <summary>
    /// Stands in for times of more than 999 hours, which keeps the text to three digits of hours.
    /// </summary>
    private static readonly TimeSpan Longest = new(999, 59, 59);

    private AdventureResultLapRecordContent(QuarnObject row)
    {
        var background = row.AddComponent(new Panel { LineWidth = 0, Radius = 6 });
        var floor = row.AddChild("Floor", RectTransform.Fill(new Edges(16, 0, 0, 0)), new Text { Alignment = Alignment.MiddleLeft, Color = Palette.Muted });
        var time = row.AddChild("Time", RectTransform.Fill(new Edges(0, 16, 0, 0)), new Text { Alignment = Alignment.MiddleRight, IsBold = true });
        Show(() => $"{Model.FloorNumber}F", floor);
        Show(() => (Model.RecordTime.TotalHours > 999 ? Longest : Model.RecordTime).FormatDigital(), time);
        Show(() => Model.LapTimeColor, color => time.Color = color);
        // Index restarts in each column, so rows 0, 2 and 4 are shaded and both columns begin with
        // a shaded row.
        Show(() => Model.Index % 2 == 0, isShaded => background.Color = Palette.Line.WithAlpha(isShaded ? 0.25f : 0));
    }

    public static Template Template { get; } = Template.For(nameof(AdventureResultLapRecordContent), static () =>
    {
        var row = new QuarnObject(nameof(AdventureResultLapRecordContent), new RectTransform());
        return row.AddComponent(new AdventureResultLapRecordContent(row));
    });

    public Type DataContextType => typeof(AdventureResultLapRecordContentModel);

    private AdventureResultLapRecordContentModel Model => (AdventureResultLapRecordContentModel)DataContext!;
}
