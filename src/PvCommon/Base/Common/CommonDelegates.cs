using PvCommon.Common.Internal;

namespace PvCommon.Common;

/// <summary>Shared delegates, so that passing them allocates nothing.</summary>
public static class CommonDelegates
{
    public static readonly Action Empty = default(object).Empty;
}
