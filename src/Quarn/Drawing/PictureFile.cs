using System.Buffers.Binary;

namespace Quarn;

/// <summary>A picture in a PNG file. Only a drawing device reads more of it than its size.</summary>
public sealed class PictureFile : Texture
{
    /// <summary>How many bytes say how large the picture is.</summary>
    public const int HeadLength = 24;

    private const int DamagedSize = 40;

    private readonly Func<byte[]> _read;

    private PictureFile(string name, int width, int height, Func<byte[]> read)
        : base(name, width, height) => _read = read;

    /// <summary>Raised for every picture that is loaded, so that a drawing device can prepare it before it is first seen.</summary>
    public static event Action<PictureFile>? Opened;

    /// <summary>Reads a whole picture in any format and tells its size, or null if it is damaged. The drawing device sets it.</summary>
    public static Func<byte[], (int Width, int Height)?>? Measure { get; set; }

    private static ReadOnlySpan<byte> Start => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];

    /// <param name="name">What the picture is called.</param>
    /// <param name="head">The first bytes of the file.</param>
    /// <param name="read">Reads the whole file, on any thread.</param>
    public static PictureFile Open(string name, ReadOnlySpan<byte> head, Func<byte[]> read)
    {
        // The size stands behind the signature and the name of the first block. A damaged file gets a size as well: the
        // drawing device will find that it can't be read.
        var isPicture = head.Length >= HeadLength && head.StartsWith(Start);
        var picture = isPicture
            ? new PictureFile(name, BinaryPrimitives.ReadInt32BigEndian(head[16..]), BinaryPrimitives.ReadInt32BigEndian(head[20..]), read)
            : new PictureFile(name, DamagedSize, DamagedSize, read);
        Opened.Raise(picture, picture);
        return picture;
    }

    /// <summary>A picture from outside the program, in any format that the drawing device knows; null if it is damaged.</summary>
    public static PictureFile? Decode(string name, byte[] file) =>
        (Measure ?? throw new InvalidOperationException($"Without a window, set {nameof(PictureFile)}.{nameof(Measure)} before decoding a picture."))(file) is var (width, height)
            ? new PictureFile(name, width, height, () => file)
            : null;

    public byte[] Read() => _read();
}
