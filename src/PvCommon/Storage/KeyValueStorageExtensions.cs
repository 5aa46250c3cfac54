namespace PvCommon.Storage;

public static class KeyValueStorageExtensions
{
    public static IEnumerable<(string Key, string? Value)> ReadAll(this IKeyValueStorage storage) =>
        storage.Keys.Select(key => (key, storage.Read(key)));
}
