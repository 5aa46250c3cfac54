/*
 * Carries the answer to GetResourceSetting: a root address for assets, the resources and their
 * update time as text.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class GetResourceSettingResponse
{
    [Field(0)] public string? AssetRootUrl { get; set; }

    [Field(1, ArrayRequired = true)] public ResourceInfo[]? Resources { get; set; }

    [Field(2)] public string? ResourcesUpdateTime { get; set; }
}
