/*
 * Lists the tips and opens the clicked one in the same dialog group, hiding this list until the
 * tip's task ends.
 */
using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale.Development;

/// <summary>Shows any tip.</summary>
public sealed class DebugTipsTestDialog : DebugTestDialogBase<DebugTipsTestDialogModel>
{
    public DebugTipsTestDialog(DialogFrame frame)
        : base(frame, static model => model.ContentModels) => frame.AddCloseButton(Close);

    protected override void OnRowClicked(DebugContentModel row) =>
        FireAndForget(HideWhileAsync(() => Group.ShowAsync(new DungeonTipsDialogModel(Model.GetTipsMaster(row.Id)!))));
}
