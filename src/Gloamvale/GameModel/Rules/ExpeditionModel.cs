/*
 * Runs one expedition at a time, from paying tickets to storing the reward. StartExpedition takes
 * the tickets and stores the character with the device's UTC time; FinishExpedition draws a
 * reward, removes the expedition, counts it and then updates what is unlocked. Free and bought
 * tickets are stored apart but published as one sum. Code that changes either count must call
 * PublishTickets afterwards, or observers keep an old number.
 */
using GeneratedCommon;
using GeneratedCommon.Repository;
using PvCommon;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>Errands on which characters are sent for some time, also while nobody plays.</summary>
public sealed partial class ExpeditionModel : ChildModelBase
{
    private readonly LastingSubject<int> _expeditionTicketChanged = new();

    public INotifyItemChangedItem<CurrentExpedition> CurrentExpedition => Repository.CurrentExpedition;

    public IObservable<IInventoryItemChangedArg<ActionRecordExpedition>> UnlockedChanged => Repository.ExpeditionRecords.Changed;

    public int FreeExpeditionTicket => Repository.ExpeditionTicket.Item;

    public int PurchasedExpeditionTicket => Repository.PurchasedExpeditionTicket.Item ?? 0;

    public int ExpeditionTicket => FreeExpeditionTicket + PurchasedExpeditionTicket;

    public IObservable<int> ExpeditionTicketChanged => _expeditionTicketChanged;

    /// <summary>Adds tickets, or takes some away.</summary>
    public void AddExpeditionTicket(int? addFreeValue, int? addPurchasedValue)
    {
        if (addFreeValue is not null || addPurchasedValue is not null)
        {
            // Negative values take tickets away. Each kind stops at 0 by itself: taking 5 from 2
            // free tickets leaves 0 and doesn't touch the bought ones.
            Parent.Change(SetTickets(FreeExpeditionTicket + (addFreeValue ?? 0), PurchasedExpeditionTicket + (addPurchasedValue ?? 0)));
            PublishTickets();
        }
    }

    /// <summary>Sends a character away, or gives null when somebody is away already or there are too few tickets.</summary>
    public CurrentExpedition? StartExpedition(int expeditionId, ExpeditionCharacter character)
    {
        // Bought tickets go first.
        var required = Masters.GetExpedition(expeditionId)!.RequiredTicketCount;
        // What the bought tickets can't cover. If 3 are required and 2 are bought, 1 is missing:
        // one free ticket goes, and the bought ones drop by 3 - 1 = 2 to 0.
        var missing = Math.Max(0, required - PurchasedExpeditionTicket);
        if (CurrentExpedition.Item is { ExpeditionMaster: not null } || missing > FreeExpeditionTicket)
        {
            return null;
        }

        // The expedition and its price go into the same change, so neither is applied without the
        // other being asked for.
        Parent.Change(
        [
            SyncDifference.Update(nameof(CurrentExpedition), new CurrentExpedition(character, expeditionId, Parent.TimeService.Clock.GetUtcNow()).With(Masters)),
            .. SetTickets(FreeExpeditionTicket - missing, PurchasedExpeditionTicket - (required - missing)),
        ]);
        PublishTickets();
        return CurrentExpedition.Item;
    }

    /// <summary>Brings the character home with a reward.</summary>
    /// <param name="completeInstantlyDate">The present time, to end the expedition before its time.</param>
    /// <returns>Null when nobody is away, or the day has no more such ends.</returns>
    public ExpeditionResult? FinishExpedition(DateTimeOffset? completeInstantlyDate = null)
    {
        if (CurrentExpedition.Item is not { ExpeditionMaster: { } master } expedition)
        {
            return null;
        }

        // Without a date there is no log, and the comparison with the limit below is false for
        // null. With a limit of 3, the third instant end of a day passes and the fourth is
        // refused.
        var log = completeInstantlyDate is { } date ? new ExpeditionCompleteInstantlyLog(date, GetCompletedInstantlyCount(date) + 1) : null;
        if (log?.Count > CompleteInstantlyLimit)
        {
            return null;
        }

        // The draw comes after both refusals, so a refused call uses up no random numbers and
        // changes no record.
        var (reward, isJustOnce) = ChooseReward(master);
        var record = Repository.ExpeditionRecords.GetItem(new(master.Id)) ?? new ActionRecordExpedition(master.Id, 0, unlocked: true);
        record.AchievedCount++;
        // Unlocking follows the change because a record made just now can be found in the
        // repository only once it is stored.
        Parent.SaveOnce(() =>
        {
            // A once-only reward is noted by its master id and not put in the storehouse;
            // ChooseReward leaves out the ids noted there.
            Parent.Change(
            [
                .. log is null ? (SyncDifferenceItem[])[] : [SyncDifference.Update(nameof(Repository.ExpeditionCompleteInstantlyLog), log)],
                SyncDifference.Remove(nameof(CurrentExpedition), expedition),
                isJustOnce
                    ? SyncDifference.Add(nameof(Repository.AcquiredItemIds), new Id(reward.ItemMasterId))
                    : SyncDifference.Add(nameof(Repository.StorehouseItems), reward),
                SyncDifference.Update(nameof(Repository.ExpeditionRecords), record),
            ]);
            UpdateUnlockState();
        });
        return new(reward, isJustOnce ? master.JustOnceItemLotteryTable!.DramaMasterId : null, expedition.Character, master);
    }

    private static SyncDifferenceItem[] SetTickets(int free, int purchased) =>
    [
        SyncDifference.Update(nameof(Repository.ExpeditionTicket), Math.Max(0, free)),
        SyncDifference.Update<int?>(nameof(Repository.PurchasedExpeditionTicket), Math.Max(0, purchased)),
    ];

    private void PublishTickets() => _expeditionTicketChanged.OnNext(ExpeditionTicket);
}
