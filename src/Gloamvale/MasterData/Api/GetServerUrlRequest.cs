/*
 * Tells GetServerUrl the client's version and platform; the version may be null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class GetServerUrlRequest
{
    [Field(0)] public string? ClientVersion { get; set; }

    [Field(1)] public ClientPlatformType ClientPlatform { get; set; }
}
