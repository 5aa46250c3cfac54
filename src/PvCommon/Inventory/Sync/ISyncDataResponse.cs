/*
 * Carries whole new values, each with the name of its property.
 */
namespace GeneratedCommon.Repository;

public interface ISyncDataResponse
{
    IEnumerable<SyncDataItem> Items { get; }
}
