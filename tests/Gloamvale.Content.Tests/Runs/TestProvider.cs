using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using Gloamvale.Content.Tables;
using Pelvane.Gloamvale;
using PvCommon.Resource;

namespace Gloamvale.Content.Tests.Runs;

/// <summary>Gives the real tables, fresh from their authors, and the dialog that says yes to everything.</summary>
internal sealed class TestProvider : IResourceProvider
{
    private static readonly Dictionary<string, byte[]> Tables = TableBuild.Read(TableBuild.ReadFiles(), new Mistakes())[LanguageCode.Ja]
        .ToDictionary(
            table => MasterRepository.GetResourceName(table.GetType().GetElementType()!),
            table => MessagePackSerializerFactory.Instance.SerializeToBytes(table));

    public Task<T>? LoadAsync<T>(string path) =>
        Task.FromResult((T)(object)(typeof(T) == typeof(byte[]) ? Tables[path] : AnsweringDialog.Template));

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => null;

    public void Dispose()
    {
    }
}
