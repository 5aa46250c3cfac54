/*
 * Carries the server address that GetServerUrl answers with, or null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class GetServerUrlResponse
{
    [Field(0)] public string? ServerUrl { get; set; }
}
