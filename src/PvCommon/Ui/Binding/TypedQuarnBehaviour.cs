using System.Reactive.Disposables;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Common;
using PvCommon.Timer;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A component whose subscriptions and periodic updates end with it.</summary>
public abstract class TypedQuarnBehaviour : QuarnBehaviour
{
    private readonly Lifetime _lifetime = new();

    /// <summary>What ends with this component.</summary>
    protected CompositeDisposable Disposables => _lifetime.Disposables;

    protected static void ReportError(Exception exception) => Application.Current.ReportUnhandledException(exception);

    protected void AddIntervalUpdate(Action update, TimeSpan interval, bool isUpdatingFirst = true) =>
        IntervalUpdater.Start(update, interval, isUpdatingFirst: isUpdatingFirst).AddTo(Disposables);

    /// <summary>Updates until the update says that it has finished.</summary>
    protected void SetInterval(Func<IntervalUpdateOptions?> update, TimeSpan interval, bool isUpdatingFirst = true) =>
        IntervalUpdater.Start(update, interval, isUpdatingFirst: isUpdatingFirst).AddTo(Disposables);

    protected override void OnDestroy() => _lifetime.End();
}
