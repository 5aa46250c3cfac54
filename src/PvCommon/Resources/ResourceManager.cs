namespace PvCommon.Resource;

/// <summary>A group with a name.</summary>
public sealed class ResourceManager(string? name = null) : ResourceProviderGroup
{
    public string? Name { get; set; } = name;
}
