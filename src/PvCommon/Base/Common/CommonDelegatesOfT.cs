/*
 * Binds Currying's bodies to null once per type argument, giving an identity function and an empty
 * action.
 */
using PvCommon.Common.Internal;

namespace PvCommon.Common;

/// <inheritdoc cref="CommonDelegates"/>
public static class CommonDelegates<T>
{
    public static readonly Func<T, T> Id = default(object).Id;

    public static readonly Action<T> Empty = default(object).Empty;
}
