namespace Quarn;

/// <summary>A picture to draw from. What holds its pixels is up to its kind; this one is blank.</summary>
public class Texture(string name, int width, int height)
{
    public string Name { get; } = name;

    public int Width { get; } = width;

    public int Height { get; } = height;
}
