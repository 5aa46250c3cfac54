/*
 * Turns longs into typed ids and optional ids into keys; null stays null, or becomes the empty
 * key.
 */
using GeneratedCommon.CommonTypes;

namespace PvCommon.Inventories;

public static class Id64Extensions
{
    public static Id64<T> ToId<T>(this long value) => new(value);

    public static Id64<T>? ToId<T>(this long? value) => value?.ToId<T>();

    public static Identity ToIdentity<T>(this Id64<T>? id) => new(id?.Value);
}
