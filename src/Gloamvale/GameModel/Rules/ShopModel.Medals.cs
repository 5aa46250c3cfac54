namespace Pelvane.Gloamvale;

public sealed partial class ShopModel
{
    private AdViewersInfo? _adViewersInfo;

    /// <summary>Which of the medals of this part of the day the player has taken.</summary>
    public bool[] GetAdViewers() => GetAdViewersInfo(Parent.TimeService.Now)?.IsViews ?? [];

    /// <summary>Gives one of the medals of this part of the day.</summary>
    /// <returns>False when that one is taken, or the player can't hold another.</returns>
    public bool WatchedAd(int index) => WatchedAd(index, Parent.TimeService.Now);

    /// <summary>Tells when there will be more medals.</summary>
    public bool TryGetNextCampaignTime(out DateTimeOffset time)
    {
        var next = GetNextCampaignTime(Parent.TimeService.Now);
        time = next ?? default;
        return next is not null;
    }

    /// <summary>Offers the medals of this part of the day again. Only the development menu does it.</summary>
    public void ClearWatchedAd()
    {
        ForgetAdViewers();
        Parent.Change(SyncDifference.RemoveEach(nameof(Repository.AdWatchedDateTimes), Repository.AdWatchedDateTimes.Items));
    }

    internal bool WatchedAd(int index, DateTimeOffset now)
    {
        if (GetAdViewersInfo(now) is not { } info || !info.IsFree(index) || Medal.Item >= Masters.ShopSettingMaster.TotalMedalUpperLimit)
        {
            return false;
        }

        info.IsViews[index] = true;
        Parent.SaveOnce(() =>
        {
            Parent.Change(SyncDifference.Reset(nameof(Repository.AdWatchedDateTimes), [new AdWatchedDateTime(now), .. GetWatched(info.Start, info.End)]));
            Parent.ItemModel.AddMedal(1);
        });
        return true;
    }

    /// <summary>Makes the next question count the taken medals anew.</summary>
    internal void ForgetAdViewers() => _adViewersInfo = null;

    internal AdViewersInfo? GetAdViewersInfo(DateTimeOffset now)
    {
        if (GetTimeZone(now.UtcDateTime.Hour) is not { } timeZone)
        {
            return null;
        }

        var (start, end) = AdViewersInfo.GetPeriod(timeZone, now);
        if (_adViewersInfo?.Start != start)
        {
            var count = GetWatched(start, end).Count();
            _adViewersInfo = new(start, end, [.. Enumerable.Range(0, Masters.ShopSettingMaster.MedalAcquisitionUpperLimit).Select(slot => slot < count)]);
        }

        return _adViewersInfo;
    }

    internal DateTimeOffset? GetNextCampaignTime(DateTimeOffset now) =>
        GetTimeZone(now.UtcDateTime.Hour) is { } current && GetTimeZone(current.EndHour) is { } next ? AdViewersInfo.GetNext(next.StartHour, now) : null;

    private CampaignTimeZone? GetTimeZone(int hour) => Masters.ShopSettingMaster.TimeZones?.FirstOrDefault(zone => zone.WithinRange(hour));

    private IEnumerable<AdWatchedDateTime> GetWatched(DateTimeOffset start, DateTimeOffset end) =>
        Repository.AdWatchedDateTimes.Items.Where(watched => start <= watched.WatchedDateTime && watched.WatchedDateTime < end);
}
