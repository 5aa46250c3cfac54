namespace Pelvane.Gloamvale;

/// <summary>Notifies with a toast. A minimized game has no frames, so what falls due meanwhile is shown on the player's return.</summary>
public sealed class ToastNotification(Toast toast, TimeProvider clock) : QuarnBehaviour, ILocalNotification
{
    private (DateTimeOffset Date, string Message)? _pending;

    /// <summary>A window has no badge.</summary>
    public void BadgeClear()
    {
    }

    public void Cancel(DateTimeOffset fireDate) => _pending = null;

    public void Schedule(DateTimeOffset fireDate, string message) => _pending = (fireDate, message);

    protected override void Update()
    {
        if (_pending is var (date, message) && clock.GetUtcNow() >= date)
        {
            _pending = null;
            toast.ShowToast(message);
        }
    }
}
