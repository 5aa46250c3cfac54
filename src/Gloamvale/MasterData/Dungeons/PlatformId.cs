using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The name that a platform's game service gives to something of ours.</summary>
[Record]
public sealed partial class PlatformId
{
    [Field(0)] public ClientPlatformType Platform { get; set; }

    [Field(1)] public string ItemId { get; set; }
}
