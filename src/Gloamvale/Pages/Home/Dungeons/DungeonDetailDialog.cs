using PvCommon;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonDetailDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Describes a dungeon, and answers whether the player wants to go there.</summary>
public sealed class DungeonDetailDialog : ResultDialogBase<DungeonDetailDialogModel, bool>, IDialogUser
{
    public DungeonDetailDialog(DialogFrame frame)
    {
        Show(() => Model.DungeonType, frame.Medallion.SetDungeonTypeImage);
        Show(() => Model.DungeonName, name => frame.Title = name);
        Show(() => Model.AchievementReport, new ClearedIcons(frame.Body, size: 68).Show);
        Show(() => Model.DungeonDescription, frame.AddText(alignment: Alignment.UpperCenter));

        var facts = frame.AddValues();
        Show(() => string.Format(TermDefinition.CharacterSelectionDialog.DungeonFloorCountFormat, Model.DungeonFloorCount), facts.Add(Terms.FloorCountLabel));
        Show(() => Model.CanBringItem ? Terms.CanBringItem : Terms.CanNotBringItem, facts.Add(Terms.BringingItemLabel));
        var records = frame.AddValues();
        Show(() => Model.DungeonRecordGroupEnabled, isShown => records.Object.ActiveSelf = isShown);
        Show(() => FormatCount(Model.DungeonClearCount), records.Add(Terms.ClearCountLabel));
        Show(() => FormatCount(Model.DungeonTotalPlayCount), records.Add(Terms.TotalPlayCountLabel));

        var details = frame.AddButtonRow();
        details.Add(Terms.AcquisitionCondition, GamePad.ButtonType.Y, () => Open(CreateConditions()));
        var seals = details.Add(TermDefinition.SealedDetailDialog.Title, GamePad.ButtonType.X, () => Open(this.Dialogs.CreateSealedDetail(Model.Sealed!.Value)));
        Show(() => Model.Sealed is not null, isShown => seals.IsVisible = isShown);
        var answers = frame.AddButtonRow();
        answers.AddClose(Close, TermDefinition.Common.Back);
        answers.Add(TermDefinition.Common.Confirmation, GamePad.ButtonType.A, () => Close(true), ButtonLook.Golden);
    }

    private static string FormatCount(int count) => string.Format(TermDefinition.Common.CountFormat, count.ToSeparateString());

    private object CreateConditions() => Model.AchievementReport.IsExtended
        ? this.Dialogs.CreateAchievementExtendedDetail(Model.AchievementReport)
        : this.Dialogs.CreateAchievementDetail(Model.DungeonAchievement, Model.AchievementReport, Model.DungeonType);

    private void Open(object model) => FireAndForget(Group.ShowAsync(model, NavigationToken));
}
