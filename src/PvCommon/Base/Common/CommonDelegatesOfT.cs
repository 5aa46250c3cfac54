namespace PvCommon.Common;

/// <inheritdoc cref="CommonDelegates"/>
public static class CommonDelegates<T>
{
    public static readonly Func<T, T> Id = x => x;

    public static readonly Action<T> Empty = _ => { };
}
