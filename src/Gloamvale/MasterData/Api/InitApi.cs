/*
 * Sends the startup calls of a client through one ApiCore, which also supplies the message
 * streams. Each endpoint method joins a method name, a path and a request and goes through the
 * private Post, while PostExclusive reaches the same core with the exclusive flag set. The
 * Register methods put a local answer under the same method name, so a dummy client can reply in
 * place of a server.
 */
using GeneratedCommon;
using GeneratedCommon.Api;
using GeneratedCommon.Reflection;

namespace Pelvane.Gloamvale;

/// <summary>The endpoints of a server that delivers the tables. The game brings its own and asks no server.</summary>
/// <inheritdoc cref="ApiCore"/>
[TableApi(typeof(MasterRepository))]
public sealed partial class InitApi(ApiClientBase client, SemaphoreSlim? semaphoreSlim = null, bool usesAsyncEvent = false) : IInitApi, IDisposable
{
    /// <summary>
    /// These names serve both the call and its mock; if the two differed, the answer would be
    /// registered under a name that the call doesn't use.
    /// </summary>
    private const string ServerUrl = "GetServerUrl";
    private const string DateTimeNow = "GetDateTimeNow";
    private const string ResourceSetting = "GetResourceSetting";
    private const string Versions = "GetMasterVersion";

    /// <summary>
    /// Takes all the constructor's arguments; both ways of posting share it, and so its client and
    /// semaphore.
    /// </summary>
    private readonly ApiCore _core = new(client, semaphoreSlim, usesAsyncEvent);

    /// <summary>
    /// RegisterMock checks the type of this client: unless it is a DummyApiClient, registering an
    /// answer does nothing and raises no error.
    /// </summary>
    public ApiClientBase Client => _core.Client;

    public IObservable<ApiClientMessage> Requesting => _core.Requesting;

    public IObservable<ApiClientMessage> Responded => _core.Responded;

    public Task<GetServerUrlResponse?> GetServerUrlAsync(GetServerUrlRequest request, CancellationToken ct = default) =>
        Post<GetServerUrlRequest, GetServerUrlResponse>(ServerUrl, "/Startup/getServerUrl", request, ct);

    /// <summary>
    /// The endpoint takes no input, so Null stands as the request type and null is sent.
    /// </summary>
    public Task<GetDateTimeNowResponse?> GetDateTimeNowAsync(CancellationToken ct = default) =>
        Post<Null, GetDateTimeNowResponse>(DateTimeNow, "/Startup/getDateTimeNow", null, ct);

    public Task<GetResourceSettingResponse?> GetResourceSettingAsync(GetResourceSettingRequest request, CancellationToken ct = default) =>
        Post<GetResourceSettingRequest, GetResourceSettingResponse>(ResourceSetting, "/Startup/getResourceSetting", request, ct);

    public Task<GetMasterVersionResponse?> GetMasterVersionAsync(CancellationToken ct = default) =>
        Post<Null, GetMasterVersionResponse>(Versions, "/Startup/getMasterVersion", null, ct);

    public void RegisterGetServerUrlMock(Func<GetServerUrlRequest?, Task<GetServerUrlResponse?>> answer) => RegisterMock(ServerUrl, answer);

    /// <summary>
    /// The answer's argument is null here, since GetDateTimeNowAsync posts null.
    /// </summary>
    public void RegisterGetDateTimeNowMock(Func<Null?, Task<GetDateTimeNowResponse?>> answer) => RegisterMock(DateTimeNow, answer);

    public void RegisterGetResourceSettingMock(Func<GetResourceSettingRequest?, Task<GetResourceSettingResponse?>> answer) => RegisterMock(ResourceSetting, answer);

    public void RegisterGetMasterVersionMock(Func<Null?, Task<GetMasterVersionResponse?>> answer) => RegisterMock(Versions, answer);

    /// <summary>A call that waits until the exclusive ones before it have ended, also those of other APIs with the same semaphore.</summary>
    public Task<TRes?> PostExclusive<TReq, TRes>(string methodName, string relativeUrl, TReq? arg, bool isSecure, CancellationToken ct) =>
        _core.Post<TReq, TRes>(methodName, relativeUrl, arg, isSecure, isExclusive: true, ct);

    /// <summary>
    /// Ends the core, so the message streams and calls that run through it shouldn't be used
    /// afterwards.
    /// </summary>
    public void Dispose() => _core.Dispose();

    /// <summary>
    /// Startup calls are neither secure nor exclusive; a call that needs either goes through
    /// PostExclusive.
    /// </summary>
    private Task<TRes?> Post<TReq, TRes>(string methodName, string relativeUrl, TReq? arg, CancellationToken ct) =>
        _core.Post<TReq, TRes>(methodName, relativeUrl, arg, isSecure: false, isExclusive: false, ct);

    /// <summary>Only a dummy client takes it. The caller gets a copy of the answer, as from a real server.</summary>
    private void RegisterMock<TReq, TRes>(string methodName, Func<TReq?, Task<TRes?>> answer) =>
        (Client as DummyApiClient)?.AddDummyLogic(methodName, async (request, _, _) => (await answer((TReq?)request)).DeepClone());
}
