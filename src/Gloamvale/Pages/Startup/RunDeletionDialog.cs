namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>Answers true to delete the run. It may open in the middle of a fight, so no single key says yes.</summary>
public sealed class RunDeletionDialog : ResultDialogBase<RunDeletionDialogModel, bool>
{
    public RunDeletionDialog(DialogFrame frame)
    {
        frame.AddText(TermDefinition.Common.ExceptionDialogManager_ConfirmDeleteDungeonInterruptionData);
        var buttons = frame.AddButtonRow();
        buttons.AddClose(() => Close(false), TermDefinition.Common.Cancel, ButtonLook.Golden);
        buttons.Add(TermDefinition.Common.DeleteDungeonInterruptionDataAndLogout, null, () => Close(true), ButtonLook.Red);
    }
}
