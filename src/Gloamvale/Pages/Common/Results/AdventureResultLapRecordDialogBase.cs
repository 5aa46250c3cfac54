/*
 * Fills a dialog with the total time and a grid of lap rows. The constructor builds the empty
 * parts once and then binds SetContentModels to Model, so the parts must exist before that binding
 * is made. The model decides the number of rows, and the grid only follows it.
 */
using System.Numerics;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>Lays out the times of all floors, and their sum.</summary>
public abstract class AdventureResultLapRecordDialogBase<TModel> : DialogBase<TModel>
    where TModel : AdventureResultLapRecordDialogModelBase
{
    private const float RowHeight = 44;

    private readonly Text _total;
    private readonly GridLayoutGroup _grid;
    private readonly ListView _list;

    protected AdventureResultLapRecordDialogBase(DialogFrame frame)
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
        Show(() => Model, SetContentModels);
    }

    private void SetContentModels(TModel model)
    {
        _total.Content = model.TotalTime.FormatDigital();
        _grid.ConstraintCount = model.RowCount;
        // Two columns of 280 and the gap of 16 take 576, the width of a single column, so the grid
        // is equally wide either way.
        _grid.CellSize = new Vector2(model.ContentModels.Length > model.RowCount ? 280 : 576, RowHeight);
        _list.DataContext = model.ContentModels;
    }
}
