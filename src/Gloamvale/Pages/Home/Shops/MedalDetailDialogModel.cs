using GeneratedCommon.Common;
using GeneratedCommon.Data;
using Pelvane.Gloamvale.Game;
using PvCommon.ComponentModel;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The medals that the player can take in this part of the day. While it is shown, it moves on to the next part by itself.</summary>
public sealed partial class MedalDetailDialogModel(MasterRepository masters, ShopModel shopModel, TimeService timeService) : DisposeOnDetachingBindableBase
{
    public const int MaxDisplayCount = 5;

    private DateTimeOffset? _nextCampaignTime;

    public int Medal => shopModel.Medal.Item;

    public MedalDetailButtonContentModel[] AdViewers { get; private set => SetProperty(ref field, value); } = [];

    /// <summary>Until there are new medals; null when the tables don't say.</summary>
    [BindableProperty] public partial TimeSpan? RemainingTime { get; private set; }

    /// <summary>Whether the player can carry another medal.</summary>
    public bool IsAdViewable => Medal < masters.ShopSettingMaster.TotalMedalUpperLimit;

    public DateTimeOffset? LoadNextCampaignTime() => shopModel.TryGetNextCampaignTime(out var time) ? time : null;

    public MedalDetailButtonContentModel[] CreateContentModel() =>
        [.. shopModel.GetAdViewers().Take(MaxDisplayCount).Select(static (isWatched, index) => new MedalDetailButtonContentModel(index) { IsWatched = isWatched })];

    /// <summary>Takes a medal.</summary>
    public void WatchedAd(int index) => AdViewers[index].IsWatched |= shopModel.WatchedAd(index);

    protected override void OnFirstAttaching()
    {
        base.OnFirstAttaching();
        shopModel.Medal.Changed.Subscribe(_ => OnPropertyChanged(nameof(Medal))).AddTo(Disposables);
        CountDown();
        AddIntervalUpdate(CountDown, TimeSpan.FromSeconds(1), isUpdatingFirst: false);
    }

    private void CountDown()
    {
        var now = timeService.Now;
        var next = LoadNextCampaignTime();
        if (next != _nextCampaignTime)
        {
            _nextCampaignTime = next;
            AdViewers = CreateContentModel();
        }

        RemainingTime = next - now;
    }
}
