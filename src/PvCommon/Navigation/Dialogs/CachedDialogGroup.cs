/*
 * Takes dialogs from a cache by template name and gives them back under that name when they close.
 */
using PvCommon.UI.Cache;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>Uses dialogs again instead of destroying them.</summary>
public sealed class CachedDialogGroup(
    QuarnObject mainObject, QuarnObject pageObject, ContentCacheMap<string, DialogBase> contentCacheMap, CancellationToken pageCt)
    : DialogGroup(mainObject, pageObject, null, pageCt)
{
    protected override async Task<DialogBase?> CreateAsyncInternal(QuarnObject parent, string prefabName)
    {
        // The page's token is not passed on, so the end of the page doesn't cancel this fetch.
        var dialog = await contentCacheMap.GetContentAsync(prefabName, parent, CancellationToken.None);
        dialog?.Transform.SetAsLastSibling();
        return dialog;
    }

    protected override void OnCloseDialog(DialogBase dialog)
    {
        // Comes before the release, after which the cache may hand the dialog out again.
        dialog.OnReleasing();
        contentCacheMap.ReleaseContent(dialog.PrefabName, dialog);
    }
}
