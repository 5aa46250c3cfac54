namespace Pelvane.Gloamvale;

/// <summary>Explains the marks of a dungeon to players who own a Champion's Helm.</summary>
public sealed class AchievementExtendedDetailDialog : DialogBase<AchievementExtendedDetailDialogModel>
{
    public AchievementExtendedDetailDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonDetailDialog.AcquisitionCondition;
        Show(() => Model.Report, report => AchievementLegend.Show(frame, report, TermDefinition.DungeonAchievementType.ChampionsHelm));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
