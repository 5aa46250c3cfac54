using System.Runtime.CompilerServices;

namespace PvCommon;

/// <summary>The reference to nothing, which lookups by reference return for a missing entry.</summary>
public static class UnsafeHelper
{
    public static ref T NullRef<T>() => ref Unsafe.NullRef<T>();

    public static bool IsNull<T>(ref T t) => Unsafe.IsNullRef(ref t);
}
