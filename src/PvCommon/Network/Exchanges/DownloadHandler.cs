using System.Text;

namespace PvCommon.Http;

/// <summary>Takes the body of an answer piece by piece, and keeps it in memory.</summary>
/// <param name="chunk">The buffer in which the pieces are delivered.</param>
public class DownloadHandler(byte[]? chunk = null)
{
    private const int ChunkLength = 16 * 1024;

    private readonly MemoryStream _body = new();

    internal byte[] Chunk { get; } = chunk is { Length: > 0 } ? chunk : new byte[ChunkLength];

    public virtual byte[] GetData() => _body.ToArray();

    public virtual string GetText() => Encoding.UTF8.GetString(GetData());

    /// <summary>Comes before the first piece, if the server says how long the body is.</summary>
    public virtual void ReceiveContentLength(int length)
    {
    }

    /// <returns>False to end the download as failed.</returns>
    public virtual bool ReceiveData(byte[]? data, int length)
    {
        if (data is null or [])
        {
            return false;
        }

        _body.Write(data, 0, length);
        return true;
    }
}
