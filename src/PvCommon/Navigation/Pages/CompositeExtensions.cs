/*
 * Finds navigation services for a composite through its data bag, so that callers need no
 * reference to the main scene.
 */
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;

namespace TaskNavigation.Navigatables;

public static class CompositeExtensions
{
    /// <summary>The token of the page shown now; where nobody knows it, a cancelled one.</summary>
    public static CancellationToken GetNavigationToken(this IComposite x) =>
        x.GetDataBagValue<IPageNavigationTokenGetter>()?.GetPageNavigationToken() ?? new CancellationToken(true);

    /// <summary>
    /// Asks the data bag first, then the main scene of the current world; with neither it throws
    /// instead of returning null.
    /// </summary>
    public static PageGroupNavigator GetNavigator(this IComposite x) =>
        x.GetDataBagValue<PageGroupNavigator>()
        ?? World.Current.Find<MainSceneBase>()?.GroupNavigator
        ?? throw new InvalidOperationException("MainSceneBase is not found.");
}
