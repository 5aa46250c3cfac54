using InGame;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonTargetItemSelectionDialog;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Asks for one of some items: the one on which another works, or the one that changes places with what lies underfoot.</summary>
public sealed class DungeonTargetItemSelectionDialog : ResultDialogBase<DungeonTargetItemSelectionDialogModel, DungeonItem>
{
    public DungeonTargetItemSelectionDialog(DialogFrame frame)
    {
        var description = frame.AddText();
        Show(() => GetTexts(Model.Mode), texts => (frame.Title, description.Content) = texts);
        var list = frame.AddList(static row => new DungeonItemSelectionContent(row)).View;
        Show(() => Model.ContentModels, rows => list.DataContext = rows);
        list.SubscribeResult<DungeonItem>(Close);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }

    private static (string Title, string Description) GetTexts(DungeonItemOperationMode mode) => mode switch
    {
        DungeonItemOperationMode.RedrawBonusAbility => (Terms.Title, Terms.RedrawBonusAbility),
        DungeonItemOperationMode.IncreaseUsageCountForWand => (Terms.Title, Terms.IncreaseUsageCountForWand),
        DungeonItemOperationMode.IdentifyItem => (TermDefinition.DungeonItemIdentificationDialog.Title, TermDefinition.DungeonItemIdentificationDialog.Description),
        DungeonItemOperationMode.RemoveCurse => (Terms.Title, Terms.RemoveCurse),
        DungeonItemOperationMode.RepairEquipment => (Terms.Title, Terms.RepairEquipment),
        _ => (TermDefinition.DungeonItemSwapDialog.Title, TermDefinition.DungeonItemSwapDialog.Description),
    };
}
