namespace PvCommon.Http;

/// <summary>Keeps a body of announced length in one array of that size, which is never grown or copied.</summary>
/// <param name="chunk">The buffer in which the pieces are delivered.</param>
public sealed class DownloadHandlerReferenceBuffer(byte[]? chunk = null) : DownloadHandler(chunk), IDownloadData
{
    private byte[]? _body;
    private int _offset;

    public DownloadHandlerReferenceBuffer(int bufferLength)
        : this(new byte[bufferLength])
    {
    }

    public byte[] CurrentData => GetData();

    public override byte[] GetData() => _body is null ? base.GetData()
        : _offset == _body.Length ? _body
        : throw new InvalidDataException($"Only {_offset} of the announced {_body.Length} bytes have come.");

    public override void ReceiveContentLength(int length) => (_body, _offset) = (new byte[length], 0);

    public override bool ReceiveData(byte[]? data, int length)
    {
        if (_body is null)
        {
            return base.ReceiveData(data, length);
        }

        if (data is null or [] || !data.AsSpan(0, length).TryCopyTo(_body.AsSpan(_offset)))
        {
            return false;
        }

        _offset += length;
        return true;
    }
}
