using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>Ends a replay with the run's result, and closes by itself.</summary>
public sealed class AdventureResultDetailReplayDialog : AdventureResultDetailDialogBase<AdventureResultDetailReplayDialogModel>
{
    private const float ShownSeconds = 3;

    public AdventureResultDetailReplayDialog(DialogFrame frame)
        : base(frame) => Show(() => Model, _ => FireAndForget(CloseLaterAsync()));

    private async Task CloseLaterAsync()
    {
        await TaskHelper.Delay(ShownSeconds, this);
        Close();
    }
}
