/*
 * Adds a pair from two arguments, so Add can serve as a two-argument callback.
 */
namespace PvCommon.Geometry;

public static class Ex
{
    public static void Add<T1, T2>(this List<(T1, T2)> list, T1 key, T2 value) => list.Add((key, value));
}
