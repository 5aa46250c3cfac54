using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>On which program and machine something happened.</summary>
[Record]
public sealed partial class DebugInfo
{
    [Field(0)] public string? ClientVersion { get; set; }

    [Field(1)] public string? BuildNumber { get; set; }

    [Field(2)] public string? DeviceName { get; set; }

    [Field(3)] public string? OsVersion { get; set; }

    [Field(4)] public MasterVersion? MasterVersion { get; set; }
}
