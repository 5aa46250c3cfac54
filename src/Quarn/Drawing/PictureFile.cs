using System.Buffers.Binary;

namespace Quarn;

/// <summary>A picture in a PNG file. Only a drawing device reads more of it than its size.</summary>
public sealed class PictureFile : Texture
{
    private static ReadOnlySpan<byte> Start => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];

    private readonly Func<Stream> _open;

    private PictureFile(string name, int width, int height, Func<Stream> open)
        : base(name, width, height) => _open = open;

    public static PictureFile Read(string name, Func<Stream> open)
    {
        // The size stands behind the signature and the name of the first block.
        Span<byte> head = stackalloc byte[24];
        using var file = open();
        if (file.ReadAtLeast(head, head.Length, false) < head.Length || !head.StartsWith(Start))
        {
            throw new InvalidDataException($"The picture '{name}' is no PNG file.");
        }

        return new PictureFile(name, BinaryPrimitives.ReadInt32BigEndian(head[16..]), BinaryPrimitives.ReadInt32BigEndian(head[20..]), open);
    }

    public Stream Open() => _open();
}
