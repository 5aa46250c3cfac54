using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The records menu. It answers with what the player wants to see.</summary>
public sealed class MemoriesDialog : ResultDialogBase<MemoriesDialogModel, MemoriesDialogResult>
{
    private const int HelpId = 2004;

    public MemoriesDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.MemoriesDialog.Title;
        var list = frame.AddList(static row => new MemoriesContent(row)).View;
        Show(() => Model, model => list.DataContext = CreateContentModels(model));
        list.ItemClicked.Subscribe<MemoriesContentModel>(row => Close(row.MemoriesDialogResult));
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
        this.PlayHelpOnceOpen(HelpId);
    }

    private static MemoriesContentModel[] CreateContentModels(MemoriesDialogModel model) =>
    [
        new(TermDefinition.HomePage.Ranking, MemoriesDialogResult.Ranking),
        new(TermDefinition.GallerySelectionDialog.EnemyGallery, MemoriesDialogResult.EnemyGallery, model.GetGalleryProgress(GalleryMasterType.Enemy)),
        new(TermDefinition.GallerySelectionDialog.ItemGallery, MemoriesDialogResult.ItemGallery, model.GetGalleryProgress(GalleryMasterType.Item)),
        new(TermDefinition.GallerySelectionDialog.EquipmentGallery, MemoriesDialogResult.EquipmentGallery, model.GetGalleryProgress(GalleryMasterType.Equipment)),
        new(TermDefinition.AdventureResultSelectionDialog.History, MemoriesDialogResult.History),
        new(TermDefinition.MemoriesDialog.BattleRecord, MemoriesDialogResult.BattleRecord),
        new(TermDefinition.RankingSelectionDialog.Achievement, MemoriesDialogResult.Achievements),
        new(TermDefinition.RankingSelectionDialog.Leaderbord, MemoriesDialogResult.Leaderboards),
    ];
}
