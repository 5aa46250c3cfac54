using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A file that can be downloaded.</summary>
[Record]
public sealed partial class ResourceInfo
{
    [Field(0)] public string? Version { get; set; }

    [Field(1)] public string? Url { get; set; }
}
