using GeneratedCommon.Tasks;
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

public static class DialogHelpExtensions
{
    /// <summary>Explains a window when it stands open, so that the keys come back to it after the help.</summary>
    public static void PlayHelpOnceOpen(this DialogBase dialog, int helpId) =>
        dialog.Loaded.Subscribe(_ => dialog.GetDataBagValue<HelpManager>()?.PlayHelpAsync(helpId).FireAndForget());
}
