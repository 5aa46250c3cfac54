/*
 * Decides from the model's current expedition what the player sees: the choice of a new one, the
 * progress of one under way, or the end of one whose time is up. A successful start leads straight
 * into the progress window, where a rewarded ad can end the expedition early. Both ways of ending
 * meet in FinishExpedition, which completes _expeditionButtonClicked; that lets
 * AwaitExpeditionFinished return and makes RunAloneAsync leave the controls locked. The network's
 * time is awaited before a start or an end, because both depend on the clock.
 */
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <content>Sending an expedition out, and welcoming it back.</content>
public partial class HomeViewBase
{
    private LocalNotificationController Notifications => this.RequireDataBagValue<LocalNotificationController>();

    /// <summary>
    /// The remaining time is signed: at 00:00:00 the progress window still opens, and from below
    /// zero on, say -00:00:01, the expedition is finished, provided ConfirmTimeAsync agrees. The
    /// null passed then means that there is no date of an early end.
    /// </summary>
    protected async Task ShowExpeditionSelectionDialogAsync(HomePageModel model, CancellationToken ct)
    {
        if (model.CurrentExpedition is not { } expedition)
        {
            await ChooseExpeditionAsync(model, ct);
        }
        else if (expedition.GetRemainingTime(model.GroupModel.Clock) >= TimeSpan.Zero)
        {
            await OnExpeditionAsync(model, expedition, ct);
        }
        else if (await ConfirmTimeAsync(model, ct))
        {
            FinishExpedition(model, expedition, null);
        }
    }

    /// <summary>
    /// With a full storehouse the flow ends here even if the player goes on to sort items; choosing
    /// an expedition then takes a new press.
    /// </summary>
    private async Task ChooseExpeditionAsync(HomePageModel model, CancellationToken ct)
    {
        if (model.StorehouseIsFull())
        {
            if (await AskAsync(TermDefinition.HomePage.ExpeditionStorehouseIsFull, TermDefinition.DungeonConfirmationDialog.SortItems))
            {
                await ShowItemSelectionDialogAsync(ItemStorageType.Storehouse, null, ct);
            }

            return;
        }

        // Returns to the selection after a lack of tickets, so that tickets bought meanwhile count
        // in the next comparison. With 3 required, 2 lead to LackTicketAsync and 3 are enough. A
        // selection closed without a choice gives null and ends the loop.
        while (await ShowAsync<ExpeditionMaster>(this.Dialogs.CreateExpeditionSelection(), ct) is { } master)
        {
            if (model.ExpeditionTicket >= master.RequiredTicketCount)
            {
                await StartExpeditionAsync(model, master, ct);
                return;
            }

            await LackTicketAsync(model, master);
        }
    }

    private async Task StartExpeditionAsync(HomePageModel model, ExpeditionMaster master, CancellationToken ct)
    {
        if (!await ConfirmTimeAsync(model, ct))
        {
            return;
        }

        // The model has the last word: null means that nothing was started. It is answered like a
        // lack of tickets, but without going back to the selection.
        if (model.StartExpedition(master.Id) is not { } expedition)
        {
            await LackTicketAsync(model, master);
            return;
        }

        this.Play(SoundEffects.ExpeditionStart);
        if (model.OptionModel.UsePushNotifications)
        {
            Notifications.Schedule(expedition);
        }

        await OnExpeditionAsync(model, expedition, ct);
    }

    private async Task LackTicketAsync(HomePageModel model, ExpeditionMaster master)
    {
        var text = string.Format(null, TermDefinition.HomePage.LackTicketFormat, model.ExpeditionTicket, master.RequiredTicketCount);
        if (await AskAsync(text, TermDefinition.PurchaseDialog.BuyGoldButtonLabel))
        {
            await ShowAsync(this.Dialogs.CreateTicketShop());
        }
    }

    /// <summary>Shows how far the expedition is, and calls it home at once if the player asks for that.</summary>
    private async Task OnExpeditionAsync(HomePageModel model, CurrentExpedition expedition, CancellationToken ct)
    {
        if (!await ShowAsync<bool>(this.Dialogs.CreateExpeditionProgress(expedition)))
        {
            return;
        }

        await AwaitTimeAsync(model, ct);
        // The date is taken before the ad, so the end is booked with this moment however long the
        // ad runs.
        if (!model.TryGetExpeditionCompleteInstantlyDate(out var now))
        {
            await TellAsync(TermDefinition.HomePage.CompleteInstantlyAvailableLimit);
        }
        else if (await this.RequireDataBagValue<AdManager>().ShowMovieRewardAsync(
            AdManager.AdType.ExpeditionCompleteInstantly, TermDefinition.HomePage.AdSoldOutCompleteInstantlyFormat, ct))
        {
            FinishExpedition(model, expedition, now);
        }
    }

    /// <summary>Stores the find, and leaves the village for its scene.</summary>
    private void FinishExpedition(HomePageModel model, CurrentExpedition expedition, DateTimeOffset? completeInstantlyDate)
    {
        // On null nothing has ended: the notification stays scheduled and the player stays in the
        // village.
        if (model.FinishExpedition(completeInstantlyDate) is { } result)
        {
            // Done without looking at UsePushNotifications, since the option may have been changed
            // after the start.
            Notifications.Cancel(expedition);
            Analytics.CustomEvent($"FinishExpedition {expedition.ExpeditionMasterId}");
            _expeditionButtonClicked.TrySetResult(result);
        }
    }

    /// <summary>Whether the device's clock can be trusted. If not, the player is told why.</summary>
    private async Task<bool> ConfirmTimeAsync(HomePageModel model, CancellationToken ct)
    {
        await AwaitTimeAsync(model, ct);
        // Has three answers: true, false for a wrong clock, and null when the server's time
        // couldn't be confirmed. Null gets its own message but counts as a no, just like false.
        var isRight = model.ConfirmTime();
        await (isRight switch
        {
            true => Task.CompletedTask,
            false => TellAsync(TermDefinition.HomePage.ClientTimeIncorrectMessage, TermDefinition.Common.Warning),
            null => TellAsync(TermDefinition.HomePage.ConfirmServerTimeFailedMessage, TermDefinition.Common.Notice),
        });
        return isRight is true;
    }
}
