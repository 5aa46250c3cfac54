/*
 * Names the platform of a PlatformId; it starts at 1, so 0 is undefined.
 */
namespace Pelvane.Gloamvale;

public enum ClientPlatformType
{
    Ios = 1,
    Android = 2,
    WebPlayer = 3,
    Editor = 4,
}
