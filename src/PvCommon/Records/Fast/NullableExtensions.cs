using System.Runtime.CompilerServices;

namespace GeneratedCommon.Perf;

public static class NullableExtensions
{
    /// <summary>The place of the value. Writing there doesn't make an absent value present.</summary>
    public static ref T ValueRef<T>(this ref T? x)
        where T : struct => ref Unsafe.AsRef(in Nullable.GetValueRefOrDefaultRef(in x));
}
