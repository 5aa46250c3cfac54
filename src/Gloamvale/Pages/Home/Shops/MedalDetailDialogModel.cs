using GeneratedCommon.Common;
using GeneratedCommon.Data;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The medals that the player can take in this part of the day.</summary>
public sealed partial class MedalDetailDialogModel(MasterRepository masters, ShopModel shopModel) : DisposeOnDetachingBindableBase
{
    public const int MaxDisplayCount = 5;

    public int Medal => shopModel.Medal.Item;

    [BindableProperty] public partial MedalDetailButtonContentModel[]? AdViewers { get; private set; }

    /// <summary>Whether the player can carry another medal.</summary>
    public bool IsAdViewable => Medal < masters.ShopSettingMaster.TotalMedalUpperLimit;

    public DateTimeOffset? LoadNextCampaignTime() => shopModel.TryGetNextCampaignTime(out var time) ? time : null;

    public MedalDetailButtonContentModel[] CreateContentModel() =>
        [.. shopModel.GetAdViewers().Take(MaxDisplayCount).Select(static (isWatched, index) => new MedalDetailButtonContentModel(index, isWatched))];

    /// <summary>Takes a medal.</summary>
    public void WatchedAd(int index)
    {
        shopModel.WatchedAd(index);
        AdViewers = CreateContentModel();
    }

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        shopModel.Medal.Changed.Subscribe(_ => OnPropertyChanged(nameof(Medal))).AddTo(Disposables);
    }
}
