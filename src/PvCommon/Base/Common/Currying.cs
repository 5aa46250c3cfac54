namespace PvCommon.Common.Internal;

/// <summary>
/// Bodies of shared delegates. Their first argument is bound to nothing: such a delegate is called faster than one to a
/// plain static method.
/// </summary>
internal static class Currying
{
    public static void Empty(this object? _)
    {
    }

    public static void Empty<T>(this object? _, T x)
    {
    }

    public static T Id<T>(this object? _, T x) => x;
}
