namespace PvCommon.Common;

public interface INetworkReachabilityObserver
{
    IObservable<NetworkReachability> NetworkReachabilityChanged { get; }
}
