using System.Collections;
using System.Reactive.Disposables;
using GeneratedCommon.Common;
using PvCommon.Timer;
using PvCommon.UI;
using SystemAsync;

namespace PvCommon.ComponentModel;

/// <summary>A view model whose subscriptions and periodic updates end when the last view lets it go.</summary>
public abstract class DisposeOnDetachingBindableBase : AttachableBase
{
    private Lifetime _attachment = new();

    /// <summary>What ends with the last view.</summary>
    protected CompositeDisposable Disposables => _attachment.Disposables;

    protected CancellationToken CancelOnLastDetaching => _attachment.Token;

    protected override void OnLastDetaching()
    {
        _attachment.End();
        _attachment = new Lifetime();
    }

    protected void AddIntervalUpdate(Action update, TimeSpan interval, bool isUpdatingFirst = true) =>
        IntervalUpdater.Start(update, interval, isUpdatingFirst: isUpdatingFirst).AddTo(Disposables);

    protected void AddIntervalUpdate(AsyncFunc<IntervalUpdateOptions?> update, TimeSpan interval, bool isUpdatingFirst = true) =>
        IntervalUpdater.Start(new IntervalUpdateOptions(interval), update, isUpdatingFirst).AddTo(Disposables);

    /// <summary>Takes one step of the routine each time, until it ends.</summary>
    protected void AddIntervalUpdate(IEnumerator routine, TimeSpan interval, bool isUpdatingFirst = true)
    {
        var cleanUp = Disposable.Create(() => (routine as IDisposable)?.Dispose());
        SetInterval(
            () =>
            {
                if (routine.MoveNext())
                {
                    return null;
                }

                cleanUp.Dispose();
                return IntervalUpdateOptions.Finished;
            },
            interval,
            isUpdatingFirst);
        cleanUp.AddTo(Disposables);
    }

    /// <summary>Updates until the update says that it has finished.</summary>
    protected void SetInterval(Func<IntervalUpdateOptions?> update, TimeSpan interval, bool isUpdatingFirst = true) =>
        IntervalUpdater.Start(update, interval, isUpdatingFirst: isUpdatingFirst).AddTo(Disposables);
}
