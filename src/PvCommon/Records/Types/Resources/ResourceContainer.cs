/*
 * Holds a server's listing: its update time, a root address and one ResourceLink for each file.
 */
namespace GeneratedCommon.CommonTypes.Resources;

/// <summary>All files that a server offers.</summary>
[Record, Fast]
public sealed partial class ResourceContainer
{
    [Field(0)] public DateTimeOffset UpdateTime { get; set; }

    [Field(1)] public string? RootUrl { get; set; }

    [Field(2, ArrayRequired = true)] public ResourceLink[]? ResourceLinks { get; set; }
}
