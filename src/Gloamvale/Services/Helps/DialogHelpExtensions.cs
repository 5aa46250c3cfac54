using GeneratedCommon.Tasks;
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

public static class DialogHelpExtensions
{
    private const float RestSeconds = 0.35f;

    /// <summary>Explains a window when it stands open, so that the keys come back to it after the help.</summary>
    public static void PlayHelpOnceOpen(this DialogBase dialog, int helpId) =>
        dialog.Loaded.Subscribe(_ => dialog.PlayHelpsAsync([helpId]).FireAndForget());

    /// <summary>Explains a window that stands open.</summary>
    public static async Task PlayHelpsAsync(this DialogBase dialog, int[] helpIds)
    {
        var start = Time.FrameCount;
        foreach (var id in helpIds)
        {
            await (dialog.GetDataBagValue<HelpManager>()?.PlayHelpAsync(id) ?? Task.CompletedTask);
        }

        // Whoever taps through the words often taps on, and must not buy anything or set out by it.
        if (Time.FrameCount > start && dialog.Object.GetComponent<CanvasGroup>() is { } controls)
        {
            controls.Interactable = false;
            await TaskHelper.Delay(RestSeconds, dialog);
            controls.Interactable = true;
        }
    }
}
