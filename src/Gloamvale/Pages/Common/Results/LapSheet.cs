/*
 * Lays out lap times in a given dialog frame without being a dialog itself. The constructor sets
 * the title and creates the total, the grid and the list, all still empty. Show then fills them
 * from a model, and a further call replaces what the last one set.
 */
using System.Numerics;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>Lays out the times of all floors, and their sum.</summary>
internal sealed class LapSheet
{
    private const float RowHeight = 44;

    private readonly Text _total;
    private readonly GridLayoutGroup _grid;
    private readonly ListView _list;

    public LapSheet(DialogFrame frame)
    {
        frame.Title = TermDefinition.AdventureResultLapRecordDialog.Title;
        _total = frame.AddValues().Add("TOTAL TIME");
        _grid = frame.Body.AddChild("Laps", new RectTransform(), new GridLayoutGroup
        {
            StartAxis = Axis.Vertical,
            Constraint = GridConstraint.FixedRowCount,
            Spacing = new Vector2(16, 0),
            ChildAlignment = Alignment.UpperCenter,
        });
        _list = _grid.Object.AddComponent(new ListView { ContentPrefab = AdventureResultLapRecordContent.Template });
    }

    public void Show(AdventureResultLapRecordDialogModelBase model)
    {
        _total.Content = model.TotalTime.FormatDigital();
        _grid.ConstraintCount = model.RowCount;
        // More rows than fit one column make a second: 2 × 280 + 16 is 576, the same width as one.
        _grid.CellSize = new Vector2(model.ContentModels.Length > model.RowCount ? 280 : 576, RowHeight);
        _list.DataContext = model.ContentModels;
    }
}
