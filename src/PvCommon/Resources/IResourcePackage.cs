namespace PvCommon.Resource;

/// <summary>A container of assets.</summary>
public interface IResourcePackage
{
    /// <summary>The asset of a type under a name; without a name, the one that the package is about.</summary>
    Task<object?> LoadAsync(string? name, Type type);

    Task<IEnumerable<object>?> LoadAllAsync(Type type);
}
