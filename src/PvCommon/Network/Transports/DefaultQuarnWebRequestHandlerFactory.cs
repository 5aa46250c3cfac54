namespace PvCommon.Http;

public sealed class DefaultQuarnWebRequestHandlerFactory : IQuarnWebRequestHandlerFactory
{
    public DownloadHandler CreateDownloadHandler() => new();

    public HttpContent CreateUploadHandler(byte[] data) => new ByteArrayContent(data);
}
