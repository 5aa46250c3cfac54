namespace PvCommon.Storage;

/// <summary>Data of any type that are loaded for a version and then kept.</summary>
public interface ICacheManager
{
    /// <summary>Ends when the data of the version are in memory. An empty version always loads them anew.</summary>
    Task Load(string? version, CancellationToken ct = default);

    /// <summary>Deletes the stored copy and leaves the memory as it is.</summary>
    void ClearStorage();

    /// <summary>Forgets the data, cancels a running load and leaves the stored copy as it is.</summary>
    void ClearMemory();
}
