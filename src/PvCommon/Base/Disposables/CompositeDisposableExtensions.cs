using System.Reactive.Disposables;

namespace GeneratedCommon.Common;

public static class CompositeDisposableExtensions
{
    public static void Add(this CompositeDisposable composite, params IDisposable[] items)
    {
        foreach (var item in items)
        {
            composite.Add(item);
        }
    }

    public static void Add(this CompositeDisposable composite, Action dispose) =>
        composite.Add(Disposable.Create(dispose));

    public static void AddTo(this IDisposable item, CompositeDisposable composite) => composite.Add(item);

    /// <summary>A token that is cancelled when the composite is disposed.</summary>
    public static CancellationToken CreateLinkedCancellationToken(this CompositeDisposable composite)
    {
        var source = new CancellationTokenSource();
        composite.Add(source.Cancel);
        return source.Token;
    }
}
