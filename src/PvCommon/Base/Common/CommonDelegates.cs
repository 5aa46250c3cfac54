namespace PvCommon.Common;

/// <summary>Shared delegates, so that passing them allocates nothing.</summary>
public static class CommonDelegates
{
    public static readonly Action Empty = () => { };
}

/// <inheritdoc cref="CommonDelegates"/>
public static class CommonDelegates<T>
{
    public static readonly Func<T, T> Id = x => x;

    public static readonly Action<T> Empty = _ => { };
}
