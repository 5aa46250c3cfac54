using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale;
using PvCommon.Resource;

namespace Gloamvale.Tests.MasterData;

/// <summary>Gives tables of a test's own, packed as the game's are.</summary>
internal sealed class TableProvider(Dictionary<Type, Array> tables) : IResourceProvider
{
    public Dictionary<string, byte[]> Data { get; } = tables.ToDictionary(
        table => MasterRepository.GetResourceName(table.Key),
        table => MessagePackSerializerFactory.Instance.SerializeToBytes(table.Value));

    public static Dictionary<Type, Array> EmptyTables() =>
        MasterRepository.RecordTypes.ToDictionary(type => type, type => Array.CreateInstance(type, 0));

    public Task<T>? LoadAsync<T>(string path) => Data.TryGetValue(path, out var data) ? Task.FromResult((T)(object)data) : null;

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => null;

    public void Dispose()
    {
    }
}
