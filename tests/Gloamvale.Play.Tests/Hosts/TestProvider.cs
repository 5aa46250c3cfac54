using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using Gloamvale.Content.Tables;
using Pelvane.Gloamvale;
using PvCommon.Resource;

namespace Gloamvale.Play.Tests;

/// <summary>Gives the real tables, fresh from their authors, and the dialog that says yes to everything.</summary>
/// <param name="tables">Take the place of real ones.</param>
internal sealed class TestProvider(params Array[] tables) : IResourceProvider
{
    private static readonly Dictionary<string, byte[]> RealTables =
        Pack(TableBuild.Read(TableBuild.ReadFiles(), new Mistakes())[LanguageCode.Ja]);

    private readonly Dictionary<string, byte[]> _tables = Pack(tables);

    public Task<T>? LoadAsync<T>(string path) => Task.FromResult((T)(object)(typeof(T) == typeof(byte[])
        ? _tables.GetValueOrDefault(path) ?? RealTables[path]
        : AnsweringDialog.Template));

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => null;

    public void Dispose()
    {
    }

    private static Dictionary<string, byte[]> Pack(IEnumerable<Array> tables) => tables.ToDictionary(
        table => MasterRepository.GetResourceName(table.GetType().GetElementType()!),
        table => MessagePackSerializerFactory.Instance.SerializeToBytes(table));
}
