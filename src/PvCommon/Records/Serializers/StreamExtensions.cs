namespace GeneratedCommon.Serialization;

public static class StreamExtensions
{
    private const int BlockSize = 4096;

    /// <summary>The rest of the stream.</summary>
    public static byte[] ReadToEnd(this Stream source)
    {
        using var memory = new MemoryStream();
        source.CopyTo(memory);
        return memory.ToArray();
    }

    /// <inheritdoc cref="ReadToEnd"/>
    public static async Task<byte[]> ReadToEndAsync(this Stream source)
    {
        using var memory = new MemoryStream();
        await source.CopyToAsync(memory).ConfigureAwait(false);
        return memory.ToArray();
    }

    /// <summary>Copies in small blocks, so that a slow source's data are passed on as they come.</summary>
    public static void CopyTo(Stream source, Stream destination)
    {
        var block = new byte[BlockSize];
        while (source.Read(block) is > 0 and var length)
        {
            destination.Write(block, 0, length);
        }
    }
}
