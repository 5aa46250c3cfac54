using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>Ends a replay with the times of its floors, and closes by itself.</summary>
public sealed class AdventureResultLapRecordReplayDialog : AdventureResultLapRecordDialogBase<AdventureResultLapRecordReplayDialogModel>
{
    private const float ShownSeconds = 3;

    public AdventureResultLapRecordReplayDialog(DialogFrame frame)
        : base(frame) => Show(() => Model, _ => FireAndForget(CloseLaterAsync()));

    private async Task CloseLaterAsync()
    {
        await TaskHelper.Delay(ShownSeconds, this);
        Close();
    }
}
