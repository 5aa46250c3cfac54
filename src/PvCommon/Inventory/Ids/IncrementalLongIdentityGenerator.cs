/*
 * Counts longs up atomically, beginning with the start value itself, and gives keys of the long
 * kind, which equal no int key.
 */
using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

public struct IncrementalLongIdentityGenerator(long startId) : IIdentityGenerator<long>
{
    private long _id = startId - 1;

    public long Generate() => Interlocked.Increment(ref _id);

    Identity IIdentityGenerator.Generate() => new(Generate());
}
