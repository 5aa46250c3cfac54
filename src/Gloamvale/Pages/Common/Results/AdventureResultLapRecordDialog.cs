using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale;

/// <summary>Shows how long each floor took.</summary>
public sealed class AdventureResultLapRecordDialog : DialogBase<AdventureResultLapRecordDialogModel>
{
    public AdventureResultLapRecordDialog(DialogFrame frame)
    {
        var sheet = new LapSheet(frame);
        Show(() => Model, sheet.Show);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}
