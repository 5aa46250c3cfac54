/*
 * Carries single changes, each with the name of its property.
 */
namespace GeneratedCommon.Repository;

public interface ISyncDifferenceResponse
{
    IEnumerable<SyncDifferenceItem> Items { get; }
}
