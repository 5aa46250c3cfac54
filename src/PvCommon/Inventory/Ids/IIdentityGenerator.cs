using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

/// <summary>Hands out one key after another, to any thread. The generators are structs: a copy counts on by itself.</summary>
public interface IIdentityGenerator
{
    Identity Generate();
}
