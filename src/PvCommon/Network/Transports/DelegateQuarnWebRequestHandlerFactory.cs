namespace PvCommon.Http;

public sealed class DelegateQuarnWebRequestHandlerFactory(Func<DownloadHandler>? createDownloadHandler, Func<byte[], HttpContent>? createUploadHandler)
    : IQuarnWebRequestHandlerFactory
{
    public DownloadHandler? CreateDownloadHandler() => createDownloadHandler?.Invoke();

    public HttpContent? CreateUploadHandler(byte[] data) => createUploadHandler?.Invoke(data);
}
