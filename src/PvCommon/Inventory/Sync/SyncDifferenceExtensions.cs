/*
 * Reads changes or whole values out of one response or a sequence of them. A sequence is joined
 * lazily in the order of its responses, and several entries for one property are all kept.
 */
namespace GeneratedCommon.Repository;

public static class SyncDifferenceExtensions
{
    public static IEnumerable<SyncDifferenceItem> GetSyncDifferenceItems(this ISyncDifferenceResponse x) => x.Items;

    public static IEnumerable<SyncDifferenceItem> GetSyncDifferenceItems<T>(this IEnumerable<T> x)
        where T : ISyncDifferenceResponse => x.SelectMany(response => response.Items);

    public static IEnumerable<SyncDataItem> GetSyncDataItems(this ISyncDataResponse x) => x.Items;

    public static IEnumerable<SyncDataItem> GetSyncDataItems<T>(this IEnumerable<T> x)
        where T : ISyncDataResponse => x.SelectMany(response => response.Items);
}
