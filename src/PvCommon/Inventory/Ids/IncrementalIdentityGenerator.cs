/*
 * Counts typed ids up atomically from a start id, which is itself the first one handed out.
 */
using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

public struct IncrementalIdentityGenerator<TAssociated>(Id<TAssociated> startId) : IIdentityGenerator<Id<TAssociated>>
{
    /// <summary>
    /// One lower, as Generate increments before it returns: start 5 stores 4 and yields 5.
    /// </summary>
    private int _id = startId.Value - 1;

    public Id<TAssociated> Generate() => new(Interlocked.Increment(ref _id));

    Identity IIdentityGenerator.Generate() => Generate().ToIdentity();
}
