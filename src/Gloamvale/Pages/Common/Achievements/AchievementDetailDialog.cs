namespace Pelvane.Gloamvale;

/// <summary>Explains the marks of a dungeon.</summary>
public sealed class AchievementDetailDialog : DialogBase<AchievementDetailDialogModel>
{
    public AchievementDetailDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonDetailDialog.AcquisitionCondition;
        Show(() => Model.Report, report => AchievementLegend.Show(frame, report));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
