/*
 * Keeps count of the medals taken in the current part of the day, which a network time and the UTC
 * hours of the shop's time zones decide. The saved watch times are the lasting record. The flags
 * in _adViewersInfo are built from them when a period begins, and WatchedAd then changes both.
 * While the time is unknown or no zone fits the hour, nothing is given.
 */
namespace Pelvane.Gloamvale;

public sealed partial class ShopModel
{
    private AdViewersInfo? _adViewersInfo;

    /// <summary>Which of the medals of this part of the day the player has taken; empty as long as nobody knows the time.</summary>
    public bool[] GetAdViewers() => GetAdViewersInfo(Parent.TimeService.GetNtpTime())?.IsViews ?? [];

    /// <summary>Gives one of the medals of this part of the day.</summary>
    public void WatchedAd(int index)
    {
        if (Parent.TimeService.GetNtpTime() is { } now)
        {
            WatchedAd(index, now);
        }
    }

    /// <summary>Tells when there will be more medals.</summary>
    public bool TryGetNextCampaignTime(out DateTimeOffset time)
    {
        var next = Parent.TimeService.GetNtpTime() is { } now ? GetNextCampaignTime(now) : null;
        time = next ?? default;
        return next is not null;
    }

    internal void WatchedAd(int index, DateTimeOffset now)
    {
        if (GetAdViewersInfo(now) is not { } info)
        {
            return;
        }

        if (index < info.IsViews.Length)
        {
            info.IsViews[index] = true;
        }

        Parent.SaveOnce(() =>
        {
            // The new list replaces the old one, so times from outside the current period drop out
            // here.
            Parent.Change(SyncDifference.Reset(nameof(Repository.AdWatchedDateTimes), [new AdWatchedDateTime(now), .. GetWatched(info.Start, info.End)]));
            Parent.ItemModel.AddMedal(1);
        });
    }

    internal AdViewersInfo? GetAdViewersInfo(DateTimeOffset? now)
    {
        if (now is not { } time || GetTimeZone(time.UtcDateTime.Hour) is not { } timeZone)
        {
            return null;
        }

        var (start, end) = AdViewersInfo.GetPeriod(timeZone, time);
        if (_adViewersInfo?.Start != start)
        {
            var count = GetWatched(start, end).Count();
            // The saved times don't tell the slot: with a limit of 3 and 2 times in the period
            // this gives true, true, false, whichever slots were taken.
            _adViewersInfo = new(start, end, [.. Enumerable.Range(0, Masters.ShopSettingMaster.MedalAcquisitionUpperLimit).Select(slot => slot < count)]);
        }

        return _adViewersInfo;
    }

    /// <summary>
    /// Next is the zone that contains the end hour of the current one; null if either is not found.
    /// </summary>
    internal DateTimeOffset? GetNextCampaignTime(DateTimeOffset now) =>
        GetTimeZone(now.UtcDateTime.Hour) is { } current && GetTimeZone(current.EndHour) is { } next ? AdViewersInfo.GetNext(next.StartHour, now) : null;

    private CampaignTimeZone? GetTimeZone(int hour) => Masters.ShopSettingMaster.TimeZones?.FirstOrDefault(zone => zone.WithinRange(hour));

    private IEnumerable<AdWatchedDateTime> GetWatched(DateTimeOffset start, DateTimeOffset end) =>
        Repository.AdWatchedDateTimes.Items.Where(watched => start <= watched.WatchedDateTime && watched.WatchedDateTime < end);
}
