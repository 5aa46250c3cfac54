/*
 * Puts one page in place of another under a container object and keeps cacheable ones for later
 * use. CreateAsync decides where the next page comes from and awaits the onDestroying callback
 * before it puts former pages away. PutAway then moves an ICacheablePage to the cache container
 * and destroys other pages. Each page lives under an object with a fixed name, and that whole
 * object is what gets moved, cleared or destroyed.
 */
using GeneratedCommon.ApplicationModel;
using PvCommon.Diagnostics;
using PvCommon.Resource;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigation;

namespace TaskNavigation.Behaviours;

/// <summary>
/// Reuses the page that is shown, takes one that waits, or makes a new one from the template called like the page's class.
/// </summary>
/// <param name="cacheContainer">Where cacheable pages wait.</param>
/// <param name="container">Where the present page stands.</param>
/// <param name="pagePrefabProvider">Finds the templates.</param>
public sealed class CachedPageFactory<TView>(QuarnObject cacheContainer, QuarnObject container, IResourceProvider pagePrefabProvider)
    : IPageFactory<TView>
    where TView : AsyncFrameworkElement
{
    private const string PageObjectName = "Page";

    /// <summary>
    /// An entry stays when its page is shown again, so a lookup must check Exists() for a page
    /// destroyed since.
    /// </summary>
    private readonly Dictionary<Type, TView> _cache = [];

    public async Task<TPage> CreateAsync<TPage>(Func<Task> onDestroying)
        where TPage : class, TView
    {
        // "not" binds tighter than "or": a shown TPage is passed over only if it is
        // INonrecyclablePage without being ICacheablePage.
        if (container.GetComponentInChildren<TView>() is TPage same && same is not INonrecyclablePage or ICacheablePage)
        {
            await onDestroying();
            FindPageObject(same).ClearDataContextRecursive();
            return same;
        }

        if (_cache.TryGetValue(typeof(TPage), out var waiting) && waiting.Exists())
        {
            await onDestroying();
            // Runs before the waiting page joins the container, so every page found there counts
            // as a former one.
            PutAwayPagesBefore(waiting);
            var pageObject = FindPageObject(waiting);
            pageObject.Transform.SetParent(container.Transform, false);
            pageObject.ActiveSelf = true;
            ((ICacheablePage)waiting).OnRecycled();
            return (TPage)waiting;
        }

        // The new page is made while the former one still fades out.
        var creation = LoadAsync<TPage>();
        try
        {
            // WhenAll waits for both tasks even if one fails. When the callback's task fails and
            // the page is finished, the filter below matches; when the creation fails, there is no
            // Result to destroy and the exception passes on.
            await Task.WhenAll(creation, onDestroying());
        }
        catch when (creation.IsCompletedSuccessfully)
        {
            // The former page stays, and nothing may cover it.
            FindPageObject(creation.Result).Destroy();
            throw;
        }

        PutAwayPagesBefore(creation.Result);
        return creation.Result;
    }

    private async Task<TPage> LoadAsync<TPage>()
        where TPage : class, TView
    {
        var name = typeof(TPage).Name;
        if (pagePrefabProvider.LoadAsync<Template>(name) is not { } loading)
        {
            throw new NavigationUnrecoverableException($"{name} not found\n\n{HierarchyDumper.Dump()}");
        }

        var page = (await loading).Create(container);
        // FindPageObject climbs to this name; without it the page could not be cleared or put away
        // later.
        page.Name = PageObjectName;
        return page.GetComponentInChildren<TPage>(includeInactive: true)
            ?? throw new NavigationUnrecoverableException($"The template {name} has no {name}.");
    }

    /// <summary>
    /// The view may sit deeper than the object made from the template, so this climbs parent by
    /// parent and throws at the top.
    /// </summary>
    private static QuarnObject FindPageObject(TView page)
    {
        var node = page.Object;
        while (node.Name != PageObjectName)
        {
            node = node.Parent ?? throw new InvalidOperationException($"{page} stands in no object called {PageObjectName}.");
        }

        return node;
    }

    /// <summary>There may be several when somebody leaves a page before it is complete.</summary>
    private void PutAwayPagesBefore(TView page)
    {
        // With A, B and C in the container and C given, A and B are put away. Had C been destroyed
        // meanwhile, TakeWhile would not stop at it, so nothing is touched then.
        if (page.Exists())
        {
            foreach (var former in container.GetComponentsInChildren<TView>().TakeWhile(view => view != page))
            {
                PutAway(former);
            }
        }
    }

    private void PutAway(TView page)
    {
        var pageObject = FindPageObject(page);
        if (page is ICacheablePage cacheable)
        {
            try
            {
                // OnCaching still sees the page active, in the container and with its data
                // context. The entry is written last: if an earlier step throws, the error is
                // reported and the page is destroyed below.
                cacheable.OnCaching();
                pageObject.ClearDataContextRecursive();
                pageObject.ActiveSelf = false;
                pageObject.Transform.SetParent(cacheContainer.Transform, false);
                cacheable.OnCached();
                _cache[page.GetType()] = page;
                return;
            }
            catch (Exception exception)
            {
                Application.Current.ReportUnhandledException(exception);
            }
        }

        pageObject.Destroy();
    }
}
