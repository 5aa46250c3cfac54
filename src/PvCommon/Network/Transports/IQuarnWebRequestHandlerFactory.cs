namespace PvCommon.Http;

/// <summary>Makes what receives an answer's body, and what sends a request's.</summary>
public interface IQuarnWebRequestHandlerFactory
{
    DownloadHandler? CreateDownloadHandler();

    HttpContent? CreateUploadHandler(byte[] data);
}
