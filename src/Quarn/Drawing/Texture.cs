namespace Quarn;

/// <summary>A picture in memory: rows from top to bottom, four bytes a pixel (red, green, blue, straight alpha).</summary>
public class Texture
{
    public Texture(string name, int width, int height, byte[]? pixels = null)
    {
        if (pixels is not null && pixels.Length != width * height * 4)
        {
            throw new ArgumentException($"'{name}' has {pixels.Length} bytes; {width} × {height} pixels need {width * height * 4}.", nameof(pixels));
        }

        Name = name;
        Width = width;
        Height = height;
        Pixels = pixels ?? new byte[width * height * 4];
    }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    public byte[] Pixels { get; }

    /// <summary>Grows whenever the pixels change, so that a drawing device knows when to take them again.</summary>
    public int Version { get; private set; }

    public void MarkChanged() => Version++;
}
