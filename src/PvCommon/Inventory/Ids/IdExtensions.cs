/*
 * Turns ints into typed ids and optional ids into keys; null stays null, or becomes the empty key.
 */
using GeneratedCommon.CommonTypes;

namespace PvCommon.Inventories;

public static class IdExtensions
{
    public static Id<T> ToId<T>(this int value) => new(value);

    public static Id<T>? ToId<T>(this int? value) => value?.ToId<T>();

    public static Identity ToIdentity<T>(this Id<T>? id) => new(id?.Value);
}
