using PvCommon.UI.Controls;
using TaskNavigation.Behaviours;

namespace Pelvane.Gloamvale.Pages;

/// <summary>Gives every page a group for its dialogs, which close when the page is left.</summary>
public static class MainSceneDialogExtensions
{
    /// <summary>Null between pages.</summary>
    public static DialogGroup? GetCurrentPageDialogGroup(this MainScene mainScene) =>
        mainScene.GroupNavigator.CurrentPage is PageViewBase page ? page.GetDataBagValue<DialogGroup>() ?? mainScene.CreateDialogGroup(page) : null;

    public static DialogGroup CreateDialogGroup(this MainScene mainScene, PageViewBase page)
    {
        var group = mainScene.CreateDialogGroup(page.NavigationToken);
        page.NavigationToken.Register(page.SetDataBagValue(group).Dispose);
        return group;
    }
}
