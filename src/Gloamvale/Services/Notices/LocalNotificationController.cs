using System.Globalization;
using System.Reactive.Disposables;
using Pelvane.Gloamvale.Pages;

namespace Pelvane.Gloamvale;

/// <summary>Tells the player when an expedition is back, unless the options say otherwise.</summary>
public sealed class LocalNotificationController : ILocalNotification, IDisposable
{
    private readonly ILocalNotification _localNotification;
    private readonly CompositeDisposable _subscriptions;

    public LocalNotificationController(ILocalNotification localNotification, OptionModel model, ExpeditionModel expeditionModel, ISuspend suspend)
    {
        _localNotification = localNotification;
        BadgeClear();
        _subscriptions =
        [
            suspend.PausedOrQuitted.Subscribe(_ => BadgeClear()),
            suspend.ReturnFromSuspend.Subscribe(_ => BadgeClear()),
            model.UsePushNotificationsChanged.Subscribe(isWanted => Follow(expeditionModel.CurrentExpedition.Item, isWanted)),

            // A change of language loads the expedition anew, and its message has to follow.
            expeditionModel.CurrentExpedition.Changed.Subscribe(_ => Follow(expeditionModel.CurrentExpedition.Item, model.UsePushNotifications)),
        ];
    }

    public void Schedule(CurrentExpedition currentExpedition) => Schedule(currentExpedition.EndTime, string.Format(
        CultureInfo.InvariantCulture, TermDefinition.HomePage.ExpeditionFinishedMessageFormat, currentExpedition.ExpeditionMaster!.Name));

    public void Cancel(CurrentExpedition currentExpedition) => Cancel(currentExpedition.EndTime);

    public void BadgeClear() => _localNotification.BadgeClear();

    public void Cancel(DateTimeOffset fireDate) => _localNotification.Cancel(fireDate);

    public void Schedule(DateTimeOffset fireDate, string message) => _localNotification.Schedule(fireDate, message);

    public void Dispose() => _subscriptions.Dispose();

    private void Follow(CurrentExpedition? expedition, bool isWanted)
    {
        if (expedition is not { ExpeditionMaster: not null })
        {
            return;
        }

        if (isWanted)
        {
            Schedule(expedition);
        }
        else
        {
            Cancel(expedition);
        }
    }
}
