using PvCommon.UI.Cache;
using Quarn;
using SystemAsync;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>A manager whose groups share their used dialogs.</summary>
/// <param name="externallyClosed">Requests to close the dialog in front.</param>
/// <param name="prefabLoader">Finds a dialog's template by its name.</param>
/// <param name="cacheLayer">Where used dialogs wait.</param>
public sealed class CachedDialogManager(
    IObservable<Null?>? externallyClosed, AsyncFunc<string, Template> prefabLoader, Transform cacheLayer) : DialogManager(externallyClosed)
{
    private readonly ContentCacheMap<string, DialogBase> _contentCacheMap =
        new(prefabLoader, cacheLayer, ContentCacheReleaseMode.ClearDataContextRecursive);

    protected override DialogGroup CreateInternal(QuarnObject mainObject, QuarnObject pageObject, CancellationToken pageCt) =>
        new CachedDialogGroup(mainObject, pageObject, _contentCacheMap, pageCt);
}
