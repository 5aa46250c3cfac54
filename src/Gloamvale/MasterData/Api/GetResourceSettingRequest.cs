/*
 * Tells GetResourceSetting which client platform the settings are wanted for.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class GetResourceSettingRequest
{
    [Field(0)] public ClientPlatformType ClientPlatform { get; set; }
}
