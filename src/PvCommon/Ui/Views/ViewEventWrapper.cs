using System.Reactive.Disposables;

namespace PvCommon.UI.Controls;

/// <summary>Handles all events of one view until it is disposed.</summary>
internal sealed class ViewEventWrapper(
    IView view,
    Action<ViewEventPattern> onClick,
    Action<PressEventPattern> onPress,
    Action<ViewEventPattern> onHold,
    Action<ViewEventPattern> onShortClick) : IDisposable
{
    private readonly CompositeDisposable _disposables =
    [
        view.Click.Subscribe(onClick),
        view.Press.Subscribe(onPress),
        view.Hold.Subscribe(onHold),
        view.ShortClick.Subscribe(onShortClick),
    ];

    public void Dispose() => _disposables.Dispose();
}
