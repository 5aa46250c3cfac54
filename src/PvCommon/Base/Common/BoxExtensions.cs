/*
 * Copies a struct into a new box on each call.
 */
namespace PvCommon;

public static class BoxExtensions
{
    public static Box<T> Box<T>(this T v)
        where T : struct => new(v);
}
