using System.Reactive.Linq;

namespace PvCommon.Common;

/// <summary>Never tells of a change.</summary>
public sealed class DummyNetworkReachabilityObserver : INetworkReachabilityObserver, IDisposable
{
    public IObservable<NetworkReachability> NetworkReachabilityChanged => Observable.Never<NetworkReachability>();

    public void Dispose()
    {
    }
}
