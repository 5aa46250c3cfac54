using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.UI.Frames;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale;

/// <summary>Ends a replay with the run's result, and closes by itself.</summary>
public sealed class AdventureResultDetailReplayDialog : DialogBase<AdventureResultDetailReplayDialogModel>
{
    private const float ShownSeconds = 3;

    public AdventureResultDetailReplayDialog(DialogFrame frame)
    {
        var sheet = new AdventureResultSheet(frame);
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
