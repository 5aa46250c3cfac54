/*
 * Counts ints up atomically; the field begins one below the start, as Generate increments first:
 * start 1 stores 0 and yields 1.
 */
using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

public struct IncrementalIntIdentityGenerator(int startId) : IIdentityGenerator<int>
{
    private int _id = startId - 1;

    public int Generate() => Interlocked.Increment(ref _id);

    Identity IIdentityGenerator.Generate() => new(Generate());
}
