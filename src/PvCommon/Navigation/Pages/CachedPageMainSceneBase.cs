using PvCommon.Resource.Quarn;
using Quarn;

namespace TaskNavigation.Behaviours;

/// <summary>A main scene whose pages come from the templates called "Pages/…".</summary>
public abstract class CachedPageMainSceneBase : MainSceneBase
{
    /// <summary>Where the present page stands.</summary>
    public required QuarnObject PagePanel { get; init; }

    /// <summary>Where pages wait that will be shown again.</summary>
    public required QuarnObject PageCachePanel { get; init; }

    protected override IPageFactory<PageViewBase> CreatePageFactory() => new CachedPageFactory<PageViewBase>(
        PageCachePanel, PagePanel, new QuarnResourcesResourceProvider { RootPath = "Pages/" });
}
