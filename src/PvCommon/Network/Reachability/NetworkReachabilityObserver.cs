using System.Net.NetworkInformation;
using System.Reactive.Concurrency;
using System.Reactive.Linq;

namespace PvCommon.Common;

/// <summary>Asks the system at intervals whether there is a network, for as long as somebody listens.</summary>
/// <param name="interval">Also passes before the first value.</param>
/// <param name="mainThread">Where listeners are called.</param>
/// <param name="read">Stands in for the system.</param>
/// <param name="scheduler">Stands in for the clock.</param>
public sealed class NetworkReachabilityObserver(
    TimeSpan interval, SynchronizationContext mainThread, Func<NetworkReachability>? read = null, IScheduler? scheduler = null)
    : INetworkReachabilityObserver, IDisposable
{
    public IObservable<NetworkReachability> NetworkReachabilityChanged { get; } = Observable
        .Select(Observable.Interval(interval, scheduler ?? DefaultScheduler.Instance).ObserveOn(mainThread), _ => Check((read ?? GetNetworkReachability)()))
        .DistinctUntilChanged()
        .Publish()
        .RefCount();

    /// <summary>A desktop doesn't tell mobile networks from others.</summary>
    public static NetworkReachability GetNetworkReachability() =>
        NetworkInterface.GetIsNetworkAvailable() ? NetworkReachability.Wifi : NetworkReachability.NotReachable;

    /// <summary>The timer stops with the last subscription, not here.</summary>
    public void Dispose()
    {
    }

    private static NetworkReachability Check(NetworkReachability value) => Enum.IsDefined(value) ? value : throw new NotSupportedException($"{(int)value}");
}
