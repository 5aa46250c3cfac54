namespace PvCommon.Common;

public enum NetworkReachability
{
    NotReachable,
    Mobile,
    Wifi,
}
