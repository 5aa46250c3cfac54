using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

public static class DialogExtensions
{
    extension(IDialogUser user)
    {
        /// <summary>Makes the models of the dialogs that the view shows.</summary>
        public DialogModelFactory Dialogs => user.RequireDataBagValue<DialogModelFactory>();
    }

    /// <summary>Tells that something can't be done.</summary>
    public static Task RefuseAsync(this DialogGroup? group, string text) =>
        group.ShowAsync(new CommonDialogModel("", text, CommonDialogMode.Ok) { IsRefusal = true });

    /// <summary>Where a view shows its dialogs. They close when the present page is left; between pages there is no such place.</summary>
    public static DialogGroup? GetDialogGroup(this IDialogUser user) =>
        user.GetDataBagValue<DialogGroup>() ?? user.GetDataBagValue<IPageDialogGroupGetter>()?.GetCurrentPageDialogGroup();
}
