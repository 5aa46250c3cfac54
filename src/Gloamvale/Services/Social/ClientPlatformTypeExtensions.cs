namespace Pelvane.Gloamvale;

public static class ClientPlatformTypeExtensions
{
    /// <summary>The tables have no word of their own for a desktop: it counts as the editor.</summary>
    public static ClientPlatformType CurrentPlatformType =>
        OperatingSystem.IsIOS() ? ClientPlatformType.Ios
        : OperatingSystem.IsAndroid() ? ClientPlatformType.Android
        : OperatingSystem.IsBrowser() ? ClientPlatformType.WebPlayer
        : ClientPlatformType.Editor;

    public static string? CurrentPlatformId(this PlatformId[]? platformIds) =>
        platformIds?.FirstOrDefault(static id => id.Platform == CurrentPlatformType)?.ItemId;
}
