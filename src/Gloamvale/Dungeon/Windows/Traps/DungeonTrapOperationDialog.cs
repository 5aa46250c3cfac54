using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows the trap that the player stands on, and asks whether to step on it.</summary>
public sealed class DungeonTrapOperationDialog : ResultDialogBase<DungeonTrapOperationDialogModel, TrapActionType>
{
    public DungeonTrapOperationDialog(DialogFrame frame)
    {
        var picture = frame.Medallion;
        Show(() => Model.TrapImageName, name => picture.SetTrapImage(name));
        Show(() => Model.TrapName, name => frame.Title = name);
        Show(() => Model.TrapDescription, frame.AddText(alignment: Alignment.UpperCenter));
        var buttons = frame.AddButtonRow();
        buttons.AddClose(Close);
        buttons.Add(TermDefinition.Common.Tread, GamePad.ButtonType.A, () => Close(TrapActionType.Fire), ButtonLook.Golden);
    }
}
