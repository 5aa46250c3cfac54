using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

/// <summary>Goes round, so that its ids stay small enough for packed paths.</summary>
public struct IndexesIdentityGenerator(int startId) : IIdentityGenerator<int>
{
    public const int Mask = 16_383;

    private int _id = startId - 1;

    public int Generate() => Interlocked.Increment(ref _id) & Mask;

    Identity IIdentityGenerator.Generate() => new(Generate());
}
