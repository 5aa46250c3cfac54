namespace PvCommon.UI.Controls;

/// <summary>Handles view events by what they are about, and publishes them.</summary>
public static class ObservableUIExtensions
{
    /// <summary>An element of another type fails the click that it came from.</summary>
    public static IDisposable Subscribe<T>(this IObservable<ItemEventPattern> source, Action<T> handler) =>
        source.Subscribe(e => handler((T)e.EventArgs.Item!));

    public static IDisposable Subscribe(this IObservable<PressEventPattern> source, Action<bool> handler) =>
        source.Subscribe(e => handler(e.EventArgs.IsPressed));

    public static void OnNext(this IObserver<ViewEventPattern> subject, object? sender) => subject.OnNext(new ViewEventPattern(sender));

    public static void OnNext(this IObserver<PressEventPattern> subject, object? sender, bool press) =>
        subject.OnNext(new PressEventPattern(sender, press));
}
