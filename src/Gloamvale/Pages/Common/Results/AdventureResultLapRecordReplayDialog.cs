using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.UI.Frames;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale;

/// <summary>Ends a replay with the times of its floors, and closes by itself.</summary>
public sealed class AdventureResultLapRecordReplayDialog : DialogBase<AdventureResultLapRecordReplayDialogModel>
{
    private const float ShownSeconds = 3;

    public AdventureResultLapRecordReplayDialog(DialogFrame frame)
    {
        var sheet = new LapSheet(frame);
        Show(() => Model, model =>
        {
            sheet.Show(model);
            FireAndForget(CloseLaterAsync());
        });
    }

    private async Task CloseLaterAsync()
    {
        await TaskHelper.Delay(ShownSeconds, this);
        Close();
    }
}
