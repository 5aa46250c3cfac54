/*
 * Carries the table versions that GetMasterVersion answers with, or null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class GetMasterVersionResponse
{
    [Field(0)] public MasterVersion? MasterVersion { get; set; }
}
