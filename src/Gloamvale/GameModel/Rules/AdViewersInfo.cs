namespace Pelvane.Gloamvale;

/// <summary>The medals that a player can take in one part of a day.</summary>
/// <param name="Start">The first moment of that part.</param>
/// <param name="End">The first moment after it.</param>
/// <param name="IsViews">For each medal, whether it was taken.</param>
internal sealed record AdViewersInfo(DateTimeOffset Start, DateTimeOffset End, bool[] IsViews)
{
    /// <summary>The part of a day that a moment lies in.</summary>
    public static (DateTimeOffset Start, DateTimeOffset End) GetPeriod(CampaignTimeZone timeZone, DateTimeOffset now)
    {
        var end = GetNext(timeZone.EndHour, now);
        var start = GetNext(timeZone.StartHour, now).AddDays(-1);
        return (start, end);
    }

    /// <summary>When a clock in universal time will next show an hour.</summary>
    public static DateTimeOffset GetNext(int hour, DateTimeOffset now)
    {
        var time = new DateTimeOffset(now.UtcDateTime.Date, TimeSpan.Zero).AddHours(hour);
        return time > now ? time : time.AddDays(1);
    }

    public bool IsFree(int index) => index >= 0 && index < IsViews.Length && !IsViews[index];
}
