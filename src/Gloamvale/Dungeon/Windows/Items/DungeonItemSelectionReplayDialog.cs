using System.Numerics;
using InGame;
using PvCommon;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonItemSelectionReplayDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Points out what the player of a replay is about to use, and closes by itself. The whole bag fits into it.</summary>
public sealed class DungeonItemSelectionReplayDialog : ResultDialogBase<DungeonItemSelectionReplayDialogModel, DungeonItem>
{
    private const float ShownSeconds = 2.5f;
    private const int Columns = 2;
    private const float Cell = 292;
    private const float WideCell = 580;
    private const float RowHeight = 72;

    private static readonly Vector2 Spacing = new(8);

    private static readonly Template Row = RowFrame.CreateTemplate(static row =>
    {
        // With a limit to their lines, long names would be smaller than others.
        row.Label.FontSize = 20;
        row.Label.MostLines = 0;
        row.Label.AvoidsStubs = true;

        // The longest word has to fit beside the mark of what is worn.
        row.Object.GetComponent<HorizontalLayoutGroup>()!.Spacing = 8;
        row.Note.Object.ActiveSelf = false;

        // The frame of the selection would point out the first thing in the bag.
        row.Object.GetComponent<Button>()!.IsNavigable = false;
        return new DungeonItemSelectionContent(row);
    });

    public DungeonItemSelectionReplayDialog(DialogFrame frame)
    {
        Show(() => Model.UseCrystal ? TermDefinition.Common.MonsterCrystal : TermDefinition.DungeonItemSelectionDialog.Title, title => frame.Title = title);
        var (grid, items) = AddGrid(frame);
        var noItems = frame.AddText(TermDefinition.Common.NoItemsFoundMessage).Object;
        frame.AddHeading(Terms.UnderFoot);
        var (_, foot) = AddGrid(frame);
        var empty = frame.AddText(Terms.UnderFootIsEmpty).Object;
        Show(() => Model, model =>
        {
            var rows = model.CreateDungeonItemSelectionContentModels();
            Widen(grid, model.UseCrystal && rows.Length <= Columns);
            items.DataContext = rows;
            noItems.ActiveSelf = rows is [];
            var footRow = model.CreateFootContentModelOrNull();
            foot.DataContext = footRow is null ? [] : new[] { footRow };
            empty.ActiveSelf = footRow is null;
            FireAndForget(CloseLaterAsync());
        });
    }

    private static (GridLayoutGroup Grid, ListView List) AddGrid(DialogFrame frame)
    {
        var grid = frame.Body.AddChild("Items", new RectTransform(), new GridLayoutGroup { Constraint = GridConstraint.FixedColumnCount, SkippedWhenEmpty = true });
        Widen(grid, isWide: false);
        return (grid, grid.Object.AddComponent(new ListView { ContentPrefab = Row }));
    }

    private static void Widen(GridLayoutGroup grid, bool isWide)
    {
        grid.ConstraintCount = isWide ? 1 : Columns;
        grid.Spacing = isWide ? Spacing with { X = 0 } : Spacing;
        grid.CellSize = new Vector2(isWide ? WideCell : Cell, RowHeight);
        grid.ChildAlignment = isWide ? Alignment.UpperCenter : Alignment.UpperLeft;
    }

    private async Task CloseLaterAsync()
    {
        await TaskHelper.Delay(ShownSeconds, this);
        Close();
    }
}
