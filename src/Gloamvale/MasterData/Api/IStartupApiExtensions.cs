/*
 * Lets callers pass plain values to the startup calls: each overload packs them into a request
 * record and hands it, with the cancellation token, to the interface method of the same name.
 */
namespace Pelvane.Gloamvale;

public static class IStartupApiExtensions
{
    public static Task<GetServerUrlResponse?> GetServerUrlAsync(
        this IStartupApi api, string? clientVersion, ClientPlatformType clientPlatform, CancellationToken ct = default) =>
        api.GetServerUrlAsync(new GetServerUrlRequest(clientVersion, clientPlatform), ct);

    public static Task<GetResourceSettingResponse?> GetResourceSettingAsync(
        this IStartupApi api, ClientPlatformType clientPlatform, CancellationToken ct = default) =>
        api.GetResourceSettingAsync(new GetResourceSettingRequest(clientPlatform), ct);
}
