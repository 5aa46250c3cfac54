namespace Pelvane.Gloamvale;

/// <summary>What a client asks a server before it asks for tables.</summary>
public interface IStartupApi
{
    Task<GetServerUrlResponse?> GetServerUrlAsync(GetServerUrlRequest request, CancellationToken ct = default);

    Task<GetDateTimeNowResponse?> GetDateTimeNowAsync(CancellationToken ct = default);

    Task<GetResourceSettingResponse?> GetResourceSettingAsync(GetResourceSettingRequest request, CancellationToken ct = default);

    Task<GetMasterVersionResponse?> GetMasterVersionAsync(CancellationToken ct = default);
}
