namespace Pelvane.Gloamvale;

public sealed partial class ExpeditionModel
{
    private static readonly TimeSpan ToleratedDifference = TimeSpan.FromMinutes(10);

    private int CompleteInstantlyLimit => Masters.ExpeditionSettingMaster.CompleteInstantlyLimit;

    /// <summary>How many more expeditions may end at once today.</summary>
    public int GetCompleteInstantlyRemainingCount() => Math.Max(0, CompleteInstantlyLimit - GetCompletedInstantlyCount(Parent.TimeService.Now));

    /// <summary>Whether the running expedition may end at once.</summary>
    /// <param name="serverTime">The time to end it with.</param>
    public bool TryGetExpeditionCompleteInstantlyDate(out DateTimeOffset serverTime)
    {
        serverTime = Parent.TimeService.Now;
        return GetCompletedInstantlyCount(serverTime) < CompleteInstantlyLimit;
    }

    /// <summary>Compares the clock of the device, by which expeditions run, with that of the network.</summary>
    /// <returns>False for a wrong clock; null when the network has failed too often to tell.</returns>
    public bool? ConfirmTime()
    {
        var settings = Masters.CheatSettingMaster;
        if (Parent.TimeService.GetNtpTime() is not { } now)
        {
            var failures = Repository.ExpeditionNetworkFailedCount.Item + 1;
            SetCounts(failures, 0);
            return settings.NetworkFailedCountLimit is null || failures <= settings.NetworkFailedCountLimit ? true : null;
        }

        if ((Parent.TimeService.Clock.GetUtcNow() - now).Duration() >= ToleratedDifference)
        {
            return false;
        }

        var successes = Repository.ExpeditionValidationSuccessCount.Item + 1;
        if (successes > settings.RequiredSuccessiveSuccessCount)
        {
            SetCounts(0, 0);
        }
        else
        {
            SetCounts(Repository.ExpeditionNetworkFailedCount.Item, successes);
        }

        return true;
    }

    public void DebugClearCompleteInstantlyLog() =>
        Parent.Change(SyncDifference.Remove(nameof(Repository.ExpeditionCompleteInstantlyLog), Repository.ExpeditionCompleteInstantlyLog.Item));

    private static bool IsSameDay(DateTimeOffset a, DateTimeOffset b) => a.LocalDateTime.Date == b.LocalDateTime.Date;

    private int GetCompletedInstantlyCount(DateTimeOffset now) =>
        Repository.ExpeditionCompleteInstantlyLog.Item is { } log && IsSameDay(log.DateTime, now) ? log.Count : 0;

    private void SetCounts(int failures, int successes) => Parent.Change(
        SyncDifference.Update(nameof(Repository.ExpeditionNetworkFailedCount), failures),
        SyncDifference.Update(nameof(Repository.ExpeditionValidationSuccessCount), successes));
}
