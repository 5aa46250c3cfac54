/*
 * Creates the token source and the list of subscriptions only when they are first asked for, so
 * End closes just those that exist. After that, _hasEnded makes a first request yield a cancelled
 * token or a disposed list.
 */
using System.Reactive.Disposables;
using GeneratedCommon.ApplicationModel;

namespace PvCommon.UI;

/// <summary>
/// A token and subscriptions that end together, each of them even when another one fails. Whatever is added later ends at
/// once.
/// </summary>
internal sealed class Lifetime
{
    private CancellationTokenSource? _cancellation;
    private CompositeDisposable? _disposables;
    private bool _hasEnded;

    public CancellationToken Token => _hasEnded ? new CancellationToken(true) : (_cancellation ??= new()).Token;

    public CompositeDisposable Disposables
    {
        get
        {
            if (_disposables is null)
            {
                _disposables = [];
                if (_hasEnded)
                {
                    _disposables.Dispose();
                }
            }

            return _disposables;
        }
    }

    public void End()
    {
        // Comes first, so that callbacks run by the cancellation already get an ended token.
        _hasEnded = true;
        if (_cancellation is not null)
        {
            Application.Current.Invoke(_cancellation.Cancel);
        }

        if (_disposables is { } disposables)
        {
            // Remove also disposes the item, so each gets an Invoke of its own; the copy is needed
            // because the list shrinks meanwhile.
            foreach (var item in disposables.ToArray())
            {
                Application.Current.Invoke(() => disposables.Remove(item));
            }

            Application.Current.Invoke(disposables.Dispose);
        }
    }
}
