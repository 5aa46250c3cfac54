using PvCommon.UI.Controls;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale;

public static class DialogExtensions
{
    /// <summary>Where a view shows its dialogs.</summary>
    public static DialogGroup? GetDialogGroup(this IDialogUser user) => user.GetDataBagValue<DialogGroup>();
}
