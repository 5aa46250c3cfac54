namespace PvCommon.UI.Controls;

/// <summary>Turns clicks on views that stand for a value into these values.</summary>
public static class ViewResultExtensions
{
    public static IObservable<TResult> ViewResultAsObservable<TResult>(this Selector selector) =>
        selector.ItemClicked.Where(static e => e.Sender is IViewResult<TResult>).Select(static e => ((IViewResult<TResult>)e.Sender!).Result);

    public static IObservable<TResult> ViewResultAsObservable<TResult>(this IView view) =>
        view.Click.Where(static e => e.Sender is IViewResult<TResult>).Select(static e => ((IViewResult<TResult>)e.Sender!).Result);

    public static IDisposable SubscribeResult<TResult>(this Selector selector, Action<object, TResult> handler) =>
        selector.ItemClicked.Subscribe(e => Handle(e.Sender, handler));

    public static IDisposable SubscribeResult<TResult>(this Selector selector, Action<TResult> handler) =>
        selector.SubscribeResult<TResult>((_, result) => handler(result));

    public static IDisposable SubscribeResult<TResult>(this IView view, Action<object, TResult> handler) =>
        view.Click.Subscribe(e => Handle(e.Sender, handler));

    public static IDisposable SubscribeResult<TResult>(this IView view, Action<TResult> handler) =>
        view.SubscribeResult<TResult>((_, result) => handler(result));

    private static void Handle<TResult>(object? sender, Action<object, TResult> handler)
    {
        if (sender is IViewResult<TResult> view)
        {
            handler(view, view.Result);
        }
    }
}
