namespace PvCommon.Storage;

/// <summary>Keeps texts under names.</summary>
public interface IKeyValueStorage
{
    IEnumerable<string> Keys { get; }

    /// <summary>The text, or null if there is none.</summary>
    string? Read(string key);

    void Write(string key, string? value);

    void Delete(string key);
}
